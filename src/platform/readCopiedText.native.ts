import {getStringAsync} from 'expo-clipboard';

/** What is on the clipboard. Android only tells the app in front. */
export const readCopiedText = (): Promise<string> => getStringAsync();
