import {sandboxAddress} from '#/platform/sandboxAddress';

/**
 * Every address, key and id that differs from one installation to the next. The bundler writes the
 * values into the app, and only where a variable is named in full. `.env.example` explains them.
 */
export const settings = {
  backEndAddress: (process.env.EXPO_PUBLIC_BACK_END_ADDRESS || sandboxAddress).replace(/\/*$/, '/'),
  websiteAddress: process.env.EXPO_PUBLIC_WEBSITE_ADDRESS || 'https://www.tavu.example',
  appStoreId: process.env.EXPO_PUBLIC_APP_STORE_ID || '0000000000',
};

/** What is wrong with the settings, in words for whoever set them, or nothing. */
export function findSettingsProblem(): string | undefined {
  const address = settings.backEndAddress;
  if (!/^https?:\/\/[^/]+/.test(address)) {
    return `EXPO_PUBLIC_BACK_END_ADDRESS must be a whole address, such as https://api.example.com/. It is "${address}".`;
  }
}
