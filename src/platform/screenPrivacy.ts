/** Hides the app in the phone's list of open apps. A browser has none. */
export async function hideInAppSwitcher(): Promise<void> {}

/** Prevents screenshots until the returned function is called. A browser doesn't allow that. */
export const preventScreenshots = () => () => {};
