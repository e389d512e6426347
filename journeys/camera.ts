import {readFileSync} from 'node:fs';
import type {Page} from 'playwright-core';
import {prepareZXingModule, writeBarcode} from 'zxing-wasm/writer';

const wasmBinary = readFileSync(require.resolve('zxing-wasm/writer/zxing_writer.wasm')).buffer;
prepareZXingModule({overrides: {wasmBinary}});

/** Replaces the browser's camera by a fake one that shows a barcode. */
export async function showBarcode(page: Page, code: string) {
  const {svg} = await writeBarcode(code, {format: 'Code128'});
  await page.evaluate(async drawing => {
    const image = new Image();
    image.src = `data:image/svg+xml,${encodeURIComponent(drawing)}`;
    await image.decode();
    const canvas = document.createElement('canvas');
    canvas.width = 1280;
    canvas.height = 720;
    const context = canvas.getContext('2d');
    setInterval(() => context?.drawImage(image, 0, 200, 1280, 320), 100);
    navigator.mediaDevices.getUserMedia = async () => canvas.captureStream();
  }, svg);
}
