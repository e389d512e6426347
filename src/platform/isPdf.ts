/** Whether a file with these first bytes is a PDF, and not an error page, for example. */
export const isPdf = (beginning: Uint8Array): boolean =>
  String.fromCharCode(...beginning.subarray(0, 5)) === '%PDF-';
