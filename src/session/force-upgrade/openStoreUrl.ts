import {FALLBACK_UPDATE_URL} from '#/api/endpoints';
import {openAddress} from '#/platform/openAddress';

/** Opens the app's page in the app store, or else the website. */
export async function openStoreUrl(address: string) {
  try {
    await openAddress(address);
  } catch {
    await openAddress(FALLBACK_UPDATE_URL).catch(() => {});
  }
}
