import {File} from 'expo-file-system';
import ReactNativeBlobUtil from 'react-native-blob-util';

/**
 * Lets the user choose an app that opens the document. Other apps can't read the file. Throws if no app can
 * open it.
 */
export const openPdf = (uri: string) =>
  ReactNativeBlobUtil.android.actionViewIntent(new File(uri).contentUri, 'application/pdf');
