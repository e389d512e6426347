import {downloadPdf} from '#/platform/downloadPdf';

/** Downloads a document and returns its address on the device. */
export async function storePdf(address: string, _fileName: string): Promise<string> {
  return URL.createObjectURL(new Blob([await downloadPdf(address)], {type: 'application/pdf'}));
}

export async function deletePdf(uri: string): Promise<void> {
  URL.revokeObjectURL(uri);
}
