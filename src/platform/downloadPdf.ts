/** Downloads a document. Throws if it isn't a PDF, because the response may be an error page instead. */
export async function downloadPdf(address: string): Promise<Uint8Array<ArrayBuffer>> {
  const response = await fetch(address);
  const content = new Uint8Array(await response.arrayBuffer());
  if (!response.ok || String.fromCharCode(...content.subarray(0, 5)) !== '%PDF-') {
    throw new Error('The address gave no PDF');
  }
  return content;
}
