import {isMatch, originOf} from '#/components/web/pageAddress';

/**
 * Returns the parts of a URL pattern that may contain a host. Leaves out paths, because a file such as
 * "checkout.do" looks like a host.
 */
const getHostParts = (pattern: string): string[] =>
  pattern
    .replace(/\\(\W)/g, '$1')
    .replace(/\[[^\]]*\]/g, '.')
    .split(/\/\/|\|/)
    .map(part => part.split('/')[0] ?? '');

/**
 * Whether a URL pattern names the full host of an address, such as "pay.example". A pattern that names only a
 * part of it, such as "pay", could also match the pages of other sites.
 */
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
 * Whether a script may run on a page. The page's address must match the script's URL pattern, and its host
 * must be the merchant's or appear in the pattern.
 */
export const isAllowedOnPage = (
  pattern = '',
  address: string,
  isMerchantPage: (address: string) => boolean,
): boolean =>
  isMatch(pattern, address) && (isMerchantPage(address) || isHostNamed(pattern, address));
