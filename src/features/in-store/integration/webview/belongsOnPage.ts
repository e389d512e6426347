import {isMatch, originOf} from '#/components/web/pageAddress';
import {isPageOfMerchant} from '../../ott/isPageOfMerchant';

const HOSTS = /(?:^\^?|\/\/)((?:[a-z\d-]+\.)+[a-z]{2,})(?=\/|$)/g;

/** Whether a pattern spells out the host of an address, as in "^https://pay\.example/order". */
function isHostNamed(pattern: string, address: string): boolean {
  const plainText = pattern.replace(/\\([./-])/g, '$1');
  return [...plainText.matchAll(HOSTS)].some(([, host]) => originOf(address) === `https://${host}`);
}

/**
 * Whether a script with this pattern may run on a page, and its messages count. A fitting address is
 * not enough: a stranger's may have the shop's path too, or hold it behind a "?".
 */
export const belongsOnPage = (pattern = '', shopAddress: string, address: string): boolean =>
  isMatch(pattern, address) &&
  (isPageOfMerchant(shopAddress, address) || isHostNamed(pattern, address));
