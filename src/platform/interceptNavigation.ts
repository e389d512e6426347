import {isPageOfSite} from './isPageOfSite';
import {openAddress} from './openAddress';

/** Addresses for calls, mail and chats, which other apps open. */
const FOR_OTHER_APPS = /^(mailto|sms|tel|whatsapp):|^https:\/\/(wa\.me|api\.whatsapp\.com)\//i;

/**
 * Returns whether a web page may navigate to the address. Opens addresses for other apps in those apps. If
 * `ownSites` are given, opens all other sites in the browser.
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
    // This fails if no app can open the address. The page then stays as it is.
    openAddress(address).catch(() => {});
  }
  return isAllowed && !opensOutside;
}
