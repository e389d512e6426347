import {FALLBACK_UPDATE_URL} from '#/api/endpoints';
import {openAddress} from '#/platform/openAddress';

/** Opens the place where the app is updated, or the web site when that place can't be opened. */
export async function openStoreUrl(address: string) {
  try {
    await openAddress(address);
  } catch {
    await openAddress(FALLBACK_UPDATE_URL).catch(() => {});
  }
}
