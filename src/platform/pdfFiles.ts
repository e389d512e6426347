import {isPdf} from '#/platform/isPdf';

/** Downloads a document and returns its address on the device. Throws if it isn't a PDF. */
export async function storePdf(address: string, _fileName: string): Promise<string> {
  const response = await fetch(address);
  const content = await response.arrayBuffer();
  if (!response.ok || !isPdf(new Uint8Array(content))) {
    throw new Error('The address gave no PDF');
  }
  return URL.createObjectURL(new Blob([content], {type: 'application/pdf'}));
}

export async function deletePdf(uri: string): Promise<void> {
  URL.revokeObjectURL(uri);
}

/** Deletes all stored documents. A browser does that itself when the page is closed. */
export async function deletePdfs(): Promise<void> {}
