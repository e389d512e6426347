import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {openAddress} from '#/platform/openAddress';
import type {StoreListing} from './openInApp';

const getStorePage = ({androidPackage, appStoreId}: StoreListing): string =>
  devicePlatformIs('android')
    ? `market://details?id=${androidPackage}`
    : `itms-apps://apps.apple.com/mx/app/id${appStoreId}`;

export const openInApp = (address: string, listing: StoreListing): Promise<void> =>
  openAddress(address).catch(() => openAddress(getStorePage(listing)));
