/** Resolves once the next frame has been painted, so that less urgent work doesn't delay it. */
export const afterPaint = () =>
  new Promise<void>(resolve => requestAnimationFrame(() => setTimeout(resolve)));
