import type {Icon} from '../../src/api/types/home';
import {toLines} from '../toLines';
import {type Motif, motifs} from './motifs';

/** The colours of each palette: main, darker, lighter, a tint for backgrounds, and an accent. */
const palettes = {
  azul: ['#067BF2', '#0556AC', '#5CB0FF', '#E1F1FF', '#FFC93C'],
  cielo: ['#18A9D6', '#0B7896', '#7ADCF5', '#DDF6FD', '#FF8552'],
  menta: ['#12A87B', '#0A7455', '#6BE0BC', '#DDF7EE', '#FFD166'],
  nopal: ['#5E9C1B', '#3F6E0E', '#A8DB66', '#EDF8DC', '#FF6B8B'],
  sol: ['#F2A20C', '#B97400', '#FFD46B', '#FFF3D6', '#E2475B'],
  naranja: ['#F26B21', '#B2450B', '#FFA873', '#FFE9DC', '#FFD23F'],
  coral: ['#EF4B5F', '#AF2639', '#FF94A1', '#FFE4E7', '#FFD166'],
  rosa: ['#E23D96', '#A31F66', '#FF8CC6', '#FFE2F1', '#FFD9A0'],
  lila: ['#7E57E6', '#5633AD', '#B9A0FF', '#EDE6FF', '#63E6D5'],
  tinta: ['#2F3E5C', '#1C273D', '#7488B0', '#E6EAF3', '#FF8552'],
} as const;

export type Palette = keyof typeof palettes;

function paint(motif: Motif, colours: Record<string, string>): string {
  return motifs[motif].replace(/"([mdlaw])"/g, (_, letter) => `"${colours[letter]}"`);
}

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

const escapeText = (text: string) => text.replace(/[&<>"']/g, sign => `&#${sign.charCodeAt(0)};`);

const FONT = 'font-family="Arial, Helvetica, sans-serif" font-weight="700" fill="#FFFFFF"';

/** Draws a logo: a white symbol, with the shop's initials below it if there are some. */
function drawLogo(motif: Motif, palette: Palette, initials: string): string {
  const [main, , , tint, accent] = palettes[palette];
  const symbol = paint(motif, {m: '#FFFFFF', d: tint, l: tint, a: accent, w: main});
  const spot = initials ? 'translate(54 20) scale(0.92)' : 'translate(34 34) scale(1.32)';
  const text = `<text x="100" y="166" text-anchor="middle" ${FONT} font-size="46" letter-spacing="2">${escapeText(initials)}</text>`;
  return svg(200, 200, `<g transform="${spot}">${symbol}</g>${initials && text}`);
}

/** Draws an item for sale on a light background. */
function drawProduct(motif: Motif, palette: Palette): string {
  const [main, dark, light, tint, accent] = palettes[palette];
  const thing = paint(motif, {m: main, d: dark, l: light, a: accent, w: '#FFFFFF'});
  return svg(
    400,
    400,
    `<rect width="400" height="400" fill="${tint}"/>
    <circle cx="200" cy="196" r="142" fill="#FFFFFF" fill-opacity="0.75"/>
    <ellipse cx="200" cy="304" rx="92" ry="13" fill="${dark}" fill-opacity="0.14"/>
    <g transform="translate(105 102) scale(1.9)">${thing}</g>`,
  );
}

/** Draws the background of a wide picture. Its left half is plain, because cards show a logo there. */
const drawGround = (from: string, to: string, shade: string, accent: string) =>
  `<defs><linearGradient id="g" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
  <rect width="800" height="400" fill="url(#g)"/>
  <circle cx="610" cy="200" r="236" fill="#FFFFFF" fill-opacity="0.1"/><circle cx="610" cy="200" r="164" fill="#FFFFFF" fill-opacity="0.16"/>
  <circle cx="60" cy="370" r="120" fill="${shade}" fill-opacity="0.14"/><circle cx="440" cy="60" r="13" fill="${accent}"/><circle cx="756" cy="330" r="18" fill="${accent}"/>
  <path d="M420 330l24 24m0-24l-24 24" stroke="#FFFFFF" stroke-opacity="0.7" stroke-width="7" stroke-linecap="round"/>`;

const place = (thing: string) => `<g transform="translate(500 90) scale(2.2)">${thing}</g>`;

/** Draws a white symbol on a strong background. */
function drawBanner(motif: Motif, palette: Palette): string {
  const [main, dark, , tint, accent] = palettes[palette];
  const thing = paint(motif, {m: '#FFFFFF', d: tint, l: tint, a: accent, w: main});
  return svg(800, 400, drawGround(main, dark, dark, accent) + place(thing));
}

/** Draws a coloured symbol on a light background, so that a logo on top of it stands out. */
function drawScene(motif: Motif, palette: Palette): string {
  const [main, dark, light, tint, accent] = palettes[palette];
  const thing = paint(motif, {m: main, d: dark, l: light, a: accent, w: '#FFFFFF'});
  return svg(800, 400, drawGround(tint, light, main, accent) + place(thing));
}

/** Draws a picture that fills a whole web page, with a headline. */
function drawPage(motif: Motif, palette: Palette, headline: string): string {
  const lines = toLines(headline, 15).map(
    (line, index, all) =>
      `<text x="52" y="${222 + (index - (all.length - 1) / 2) * 58}" ${FONT} font-size="47">${escapeText(line)}</text>`,
  );
  // This picture is a banner with a headline. A web page cuts off its right side, so move the symbol closer
  // to the text.
  return drawBanner(motif, palette)
    .replaceAll('cx="610"', 'cx="560"')
    .replace('translate(500 90)', 'translate(450 90)')
    .replace(
      'width="800" height="400"',
      'width="100%" height="100%" preserveAspectRatio="xMinYMid slice"',
    )
    .replace('</svg>', `${lines.join('')}</svg>`);
}

const drawings = {
  logo: drawLogo,
  product: drawProduct,
  banner: drawBanner,
  scene: drawScene,
  page: drawPage,
};

type PictureKind = keyof typeof drawings;

/** Draws the picture for a path such as "logo/taza/coral/CV". Returns undefined if the path is unknown. */
export function drawPicture(kind = '', motif = '', palette = '', text = ''): string | undefined {
  if (
    Object.hasOwn(drawings, kind) &&
    Object.hasOwn(motifs, motif) &&
    Object.hasOwn(palettes, palette)
  ) {
    return drawings[kind as PictureKind](motif as Motif, palette as Palette, text);
  }
}

const pictureUrl = (kind: PictureKind, motif: Motif, palette: Palette, text = '') =>
  `/api/pictures/${kind}/${motif}/${palette}${text && `/${encodeURIComponent(text)}`}`;

/** The URL of a picture with a headline, for cards that show a web page. */
export const pageUrl = (motif: Motif, palette: Palette, headline: string): string =>
  pictureUrl('page', motif, palette, headline);

/** The icon of a shop or category. Only shops have initials. */
export const logo = (motif: Motif, palette: Palette, initials = ''): Icon => ({
  imageUrl: pictureUrl('logo', motif, palette, initials),
  backgoundImageUrl: pictureUrl(initials ? 'scene' : 'banner', motif, palette),
  backgroundColorHex: palettes[palette][0],
});

export const picture = (motif: Motif, palette: Palette): Icon => ({
  imageUrl: pictureUrl('product', motif, palette),
  backgoundImageUrl: null,
  backgroundColorHex: palettes[palette][3],
});
