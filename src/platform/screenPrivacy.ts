/**
 * Blocks screenshots until the returned function is called. If several callers block them, they stay blocked
 * until each caller has called its function. Does nothing in a browser.
 */
export const preventScreenshots = () => () => {};
