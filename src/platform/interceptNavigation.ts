import {isPageOfSite} from './isPageOfSite';
import {openAddress} from './openAddress';

/** Calls, mail and chats: the system has apps for them. */
const FOR_SYSTEM = /^(mailto|sms|tel|whatsapp):|^https:\/\/(wa\.me|api\.whatsapp\.com)\//i;

/**
 * Whether a page may go there itself. What the system has apps for opens outside of the app, and so
 * does every site but `ownSites`, where a page has to keep to those.
 */
export function interceptNavigation(
  address: string,
  mayOpen: (address: string) => boolean,
  ownSites?: string[],
): boolean {
  const isAllowed = mayOpen(address);
  const isElsewhere =
    isAllowed && /^https?:/i.test(address) && ownSites?.every(site => !isPageOfSite(site, address));
  const isForOutside = isElsewhere || FOR_SYSTEM.test(address);
  if (isForOutside) {
    // It fails where no app takes the address. The page is still there.
    openAddress(address).catch(() => {});
  }
  return isAllowed && !isForOutside;
}
