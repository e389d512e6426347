import {Directory, File, Paths} from 'expo-file-system';
import {downloadPdf} from '#/platform/downloadPdf';

/** Downloads a document, unless it is already stored, and returns its address on the phone. */
export async function storePdf(address: string, fileName: string): Promise<string> {
  const folder = new Directory(Paths.cache, 'tavu', 'pdf');
  const file = new File(folder, fileName);
  if (!file.exists) {
    // Don't use `File.downloadFileAsync`: on Android, it blocks all other requests until it has finished.
    const content = await downloadPdf(address);
    folder.create({idempotent: true, intermediates: true});
    try {
      file.write(content);
    } catch (error) {
      // The phone's storage may be full. Don't keep a part of the document.
      await deletePdf(file.uri);
      throw error;
    }
  }
  return file.uri;
}

export async function deletePdf(uri: string): Promise<void> {
  const file = new File(uri);
  if (file.exists) {
    file.delete();
  }
}
