/**
 * Opens a stored document in another app, for users of screen readers. Undefined on platforms where screen
 * readers can read `PdfPages`.
 */
export const openPdf: ((uri: string) => Promise<unknown>) | undefined = undefined;
