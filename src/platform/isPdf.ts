/** Whether a document that begins so is a PDF, and not the page of an error, say. */
export const isPdf = (beginning: Uint8Array): boolean =>
  String.fromCharCode(...beginning.subarray(0, 5)) === '%PDF-';
