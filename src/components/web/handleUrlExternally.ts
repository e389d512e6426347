import {openAddress} from '#/platform/openAddress';

export const isWebAddress = (address: string): boolean => /^https?:\/\//i.test(address);

/** Opens a web address outside of the app. A page can't start anything else on the phone. */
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
