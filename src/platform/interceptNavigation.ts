import {isPageOfSite} from './isPageOfSite';
import {openAddress} from './openAddress';

/** Matches addresses for calls, mail and chats, which open in other apps. */
const FOR_OTHER_APPS = /^(mailto|sms|tel|whatsapp):|^https:\/\/(wa\.me|api\.whatsapp\.com)\//i;

/**
 * Returns whether a web page may open the address inside the app. Opens addresses for calls, mail and chats
 * in other apps instead. If `ownSites` are given, opens all other sites in the browser.
 */
export function interceptNavigation(
  address: string,
  mayOpen: (address: string) => boolean,
  ownSites?: string[],
): boolean {
  const isAllowed = mayOpen(address);
  const isOtherSite =
    isAllowed && /^https?:/i.test(address) && ownSites?.every(site => !isPageOfSite(site, address));
  const opensOutside = isOtherSite || FOR_OTHER_APPS.test(address);
  if (opensOutside) {
    // If no app can open the address, nothing happens.
    openAddress(address).catch(() => {});
  }
  return isAllowed && !opensOutside;
}
