import {Directory, File, Paths} from 'expo-file-system';
import {isPdf} from '#/platform/isPdf';
import {randomUuid} from '#/platform/randomUuid';

const getFolder = () => new Directory(Paths.cache, 'tavu', 'pdf');

function readBeginning(file: File): Uint8Array {
  const handle = file.open();
  try {
    return handle.readBytes(5);
  } finally {
    handle.close();
  }
}

/**
 * Downloads a document, unless it is already stored, and returns its address on the phone. A failed download
 * leaves no file.
 */
export async function storePdf(address: string, fileName: string): Promise<string> {
  const folder = getFolder();
  folder.create({idempotent: true, intermediates: true});
  const file = new File(folder, fileName);
  if (!file.exists) {
    const part = new File(folder, `${randomUuid()}.part`);
    try {
      await File.downloadFileAsync(address, part);
      if (!isPdf(readBeginning(part))) {
        throw new Error('The address gave no PDF');
      }
      await part.move(file, {overwrite: true});
    } catch (error) {
      await deletePdf(part.uri);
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

export async function deletePdfs(): Promise<void> {
  const folder = getFolder();
  if (folder.exists) {
    folder.delete();
  }
}
