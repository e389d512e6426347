/**
 * Whether a document that starts with these bytes is a PDF, rather than an error page, for example.
 */
export const isPdf = (beginning: Uint8Array): boolean =>
  String.fromCharCode(...beginning.subarray(0, 5)) === '%PDF-';
