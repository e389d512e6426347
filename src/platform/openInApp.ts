import {openAddress} from '#/platform/openAddress';

/** The ids of an app in the app stores. */
export interface StoreListing {
  androidPackage: string;
  appStoreId: number;
}

/**
 * Opens an address in the app that it belongs to, or that app's page in the store if it isn't installed.
 * In a browser, the address opens as a web page.
 */
export const openInApp = (address: string, _listing: StoreListing): Promise<void> =>
  openAddress(address);
