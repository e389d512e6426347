import {openAddress} from '#/platform/openAddress';

export const isWebAddress = (address: string): boolean => /^https?:\/\//i.test(address);

/**
 * Opens a web address outside of the app. Other addresses are ignored, so that a web page can't start other
 * apps.
 */
export async function handleUrlExternally(address: string): Promise<void> {
  if (!isWebAddress(address)) {
    return;
  }
  try {
    await openAddress(address);
  } catch (error) {
    console.error(error);
  }
}
