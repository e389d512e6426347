import {isPageOfSite} from './isPageOfSite';
import {openAddress} from './openAddress';

/** Addresses for calls, mail and chats, which other apps open. */
const FOR_OTHER_APPS = /^(mailto|sms|tel|whatsapp):|^https:\/\/(wa\.me|api\.whatsapp\.com)\//i;

/**
 * Returns whether a web page may open the address itself. Addresses for other apps open there instead.
 * If `ownSites` are given, all other sites open in the browser instead.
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
