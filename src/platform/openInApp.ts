import {openAddress} from '#/platform/openAddress';

/** The ids of an app in the app stores. */
export interface StoreListing {
  androidPackage: string;
  appStoreId: number;
}

/**
 * Opens an address in the app to which it belongs. If that app isn't installed, opens its page in the app
 * store. In a browser, the address opens as a web page.
 */
export const openInApp = (address: string, _listing: StoreListing): Promise<void> =>
  openAddress(address);
