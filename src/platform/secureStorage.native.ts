import * as SecureStore from 'expo-secure-store';

const options = {keychainAccessible: SecureStore.WHEN_UNLOCKED};

/** The phone's own store for secrets, which can be read only while the phone is unlocked. */
export const secureStorage = {
  getItem: (key: string) => SecureStore.getItemAsync(key, options),
  setItem: (key: string, value: string) => SecureStore.setItemAsync(key, value, options),
  removeItem: (key: string) => SecureStore.deleteItemAsync(key, options),
};
