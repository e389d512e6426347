/** Returns whether the user has turned on a screen reader. In a browser, the result is always false. */
export const isScreenReaderOn = async (): Promise<boolean> => false;
