import {openAddress} from '#/platform/openAddress';

/** Where the stores have an app. */
export interface StoreListing {
  androidPackage: string;
  appStoreId: number;
}

/**
 * Opens an address in the app that it belongs to, or the store's page of that app when the phone
 * lacks it. A browser opens the page that the address stands for.
 */
export const openInApp = (address: string, _listing: StoreListing): Promise<void> =>
  openAddress(address);
