import {isMatch, originOf} from '#/components/web/pageAddress';

/** What a pattern says of the host, for each address that it allows: a path may hold "checkout.do". */
const hostPartsOf = (pattern: string): string[] =>
  pattern
    .replace(/\\(\W)/g, '$1')
    .replace(/\[[^\]]*\]/g, '.')
    .split(/\/\/|\|/)
    .map(part => part.split('/')[0] ?? '');

/** Whether a pattern spells out the host of an address, as in "^https?://(www\.)?pay\.example/". */
function isHostNamed(pattern: string, address: string): boolean {
  const host = originOf(address)?.match(/^https:\/\/(?:www\.)?([a-z\d.-]+)$/)?.[1];
  if (!host) {
    return false;
  }
  const wholeHost = new RegExp(
    `(^|[^a-z\\d-])${host.replaceAll('.', '\\.')}(?![a-z\\d-]|\\.[a-z\\d])`,
  );
  return hostPartsOf(pattern).some(part => wholeHost.test(part));
}

/**
 * Whether a script with this pattern may run on a page, and its messages count. A fitting address is
 * not enough: a stranger's may have the shop's path too, or hold it behind a "?".
 */
export const belongsOnPage = (
  pattern = '',
  address: string,
  isOfMerchant: (address: string) => boolean,
): boolean => isMatch(pattern, address) && (isOfMerchant(address) || isHostNamed(pattern, address));
