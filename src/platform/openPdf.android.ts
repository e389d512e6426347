import {File} from 'expo-file-system';
import ReactNativeBlobUtil from 'react-native-blob-util';

/** The person chooses the app, and only that one may read the file. Fails if there is none. */
export const openPdf = (uri: string) =>
  ReactNativeBlobUtil.android.actionViewIntent(new File(uri).contentUri, 'application/pdf');
