const TIMEOUT_MS = 60_000;

/** Returns whether a PDF is complete. Every PDF ends with `%%EOF`, or with a few more bytes after that. */
const isCompletePdf = (content: Uint8Array): boolean =>
  String.fromCharCode(...content.subarray(-1024)).includes('%%EOF');

/**
 * Downloads a document. Throws if it isn't a complete PDF: the response may be an error page instead, and
 * Android doesn't report that a response was cut off.
 */
export async function downloadPdf(address: string): Promise<Uint8Array<ArrayBuffer>> {
  // Without a timeout, Android would wait forever on a lost connection.
  const response = await fetch(address, {signal: AbortSignal.timeout(TIMEOUT_MS)});
  const content = new Uint8Array(await response.arrayBuffer());
  if (!response.ok || !isCompletePdf(content)) {
    throw new Error('The address gave no complete PDF');
  }
  return content;
}
