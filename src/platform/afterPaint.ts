/** Waits until the screen shows what was drawn last, so that what can wait doesn't hold it up. */
export const afterPaint = () =>
  new Promise<void>(resolve => requestAnimationFrame(() => setTimeout(resolve)));
