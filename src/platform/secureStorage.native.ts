import * as SecureStore from 'expo-secure-store';
import {AppState} from 'react-native';

const options = {keychainAccessible: SecureStore.WHEN_UNLOCKED};
const RETRY_PAUSE_MS = 500;
const MAX_RETRIES = 10;

/**
 * Returns null only if nothing is stored under the key. Retries a failed read for five seconds, because
 * phones sometimes fail to read a secret. Retries without a limit in the background, because an iPhone can't
 * read secrets while it is locked.
 */
async function getItem(key: string): Promise<string | null> {
  for (let retries = 0; ; ) {
    try {
      return await SecureStore.getItemAsync(key, options);
    } catch (error) {
      if (retries === MAX_RETRIES) {
        throw error;
      }
    }
    await new Promise(resolve => setTimeout(resolve, RETRY_PAUSE_MS));
    if (AppState.currentState !== 'background') {
      retries++;
    }
  }
}

/** The phone's own storage for secrets. */
export const secureStorage = {
  getItem,
  setItem: (key: string, value: string) => SecureStore.setItemAsync(key, value, options),
  removeItem: (key: string) => SecureStore.deleteItemAsync(key, options),
};
