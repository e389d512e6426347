import {openAddress} from '#/platform/openAddress';

/** Where the stores have an app. */
export interface StoreListing {
  androidPackage: string;
  appStoreId: number;
}

/**
 * Opens an address in the app it belongs to, or that app's page in the store if it isn't installed.
 * A browser opens the address as a web page.
 */
export const openInApp = (address: string, _listing: StoreListing): Promise<void> =>
  openAddress(address);
