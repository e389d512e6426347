/**
 * Returns whether a file that begins with these bytes is a PDF. A download may contain an error page instead.
 */
export const isPdf = (beginning: Uint8Array): boolean =>
  String.fromCharCode(...beginning.subarray(0, 5)) === '%PDF-';
