import {isMatch, originOf} from '#/components/web/pageAddress';

/**
 * The host of each alternative in a URL pattern. Paths are left out, because "checkout.do" looks like a host.
 */
const getHostParts = (pattern: string): string[] =>
  pattern
    .replace(/\\(\W)/g, '$1')
    .replace(/\[[^\]]*\]/g, '.')
    .split(/\/\/|\|/)
    .map(part => part.split('/')[0] ?? '');

/** Whether a pattern spells out the host of an address, as "^https?://(www\.)?pay\.example/" does. */
function isHostNamed(pattern: string, address: string): boolean {
  const host = originOf(address)?.match(/^https:\/\/(?:www\.)?([a-z\d.-]+)$/)?.[1];
  if (!host) {
    return false;
  }
  const wholeHost = new RegExp(
    `(^|[^a-z\\d-])${host.replaceAll('.', '\\.')}(?![a-z\\d-]|\\.[a-z\\d])`,
  );
  return getHostParts(pattern).some(part => wholeHost.test(part));
}

/**
 * Whether a script with this URL pattern may run on a page, and the page's messages are accepted. A matching
 * address isn't enough: another site's address can have the same path, or contain the merchant's after a "?".
 */
export const isAllowedOnPage = (
  pattern = '',
  address: string,
  isMerchantPage: (address: string) => boolean,
): boolean =>
  isMatch(pattern, address) && (isMerchantPage(address) || isHostNamed(pattern, address));
