/** Opens a stored document in another app. Missing where a screen reader reads the pages themselves. */
export const openPdf: ((uri: string) => Promise<unknown>) | undefined = undefined;
