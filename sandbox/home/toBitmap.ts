import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {initWasm, Resvg} from '@resvg/resvg-wasm';

const isReady = initWasm(readFileSync(require.resolve('@resvg/resvg-wasm/index_bg.wasm')));

const font = {
  fontBuffers: [readFileSync(join(__dirname, '../../assets/fonts/NunitoSans-Bold.ttf'))],
  defaultFontFamily: 'Nunito Sans',
};

const bitmaps = new Map<string, Uint8Array>();

/** Converts an SVG picture to PNG, the format of shops' logos. Each picture is converted only once. */
export async function toBitmap(svg: string): Promise<Uint8Array> {
  await isReady;
  const bitmap = bitmaps.get(svg) ?? new Resvg(svg, {font}).render().asPng();
  bitmaps.set(svg, bitmap);
  return bitmap;
}
