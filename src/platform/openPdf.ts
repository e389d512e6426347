/**
 * Opens a stored document in another app. Undefined on platforms where screen readers can read `PdfPages`.
 */
export const openPdf: ((uri: string) => Promise<unknown>) | undefined = undefined;
