import {generateColorGradient} from '#/theme/colorGradient';

/** The brightest that a ground may be for a contrast of 4.5:1 with white. */
const BRIGHTEST_GROUND = 0.183;

function brightness(color: string): number {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map(position => {
    const channel = Number.parseInt(color.slice(position, position + 2), 16) / 255;
    return channel <= 0.03928 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** The colour "#RRGGBB", or the nearest darker one on which white words can be read. */
export function darkenForWhiteText(color: string): string {
  const darkerAndDarker = generateColorGradient('#000000', color, 40);
  return [color, ...darkerAndDarker].find(shade => !(brightness(shade) > BRIGHTEST_GROUND)) ?? color;
}
