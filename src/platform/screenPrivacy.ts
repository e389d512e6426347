/** Hides the app's content in the phone's list of open apps. Does nothing in a browser. */
export async function hideInAppSwitcher(): Promise<void> {}

/** Blocks screenshots until the returned function is called. Does nothing in a browser. */
export const preventScreenshots = () => () => {};
