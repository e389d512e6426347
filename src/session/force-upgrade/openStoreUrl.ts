import {FALLBACK_UPDATE_URL} from '#/api/endpoints';
import {openAddress} from '#/platform/openAddress';

/** Opens the app's page in its store, or the website if that page can't be opened. */
export async function openStoreUrl(address: string) {
  try {
    await openAddress(address);
  } catch {
    await openAddress(FALLBACK_UPDATE_URL).catch(() => {});
  }
}
