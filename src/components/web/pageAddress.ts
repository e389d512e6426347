import type {PageState} from '#/platform/ScriptedPage';

const LOCAL_OR_SCRIPT = /^\s*(file|content|data|javascript):/i;

/** Whether pages may not open this address. */
export const isBlockedAddress = (address: string): boolean =>
  address.includes('meli') || address === 'about:blank' || LOCAL_OR_SCRIPT.test(address);

/** An address as it may be reported: what follows the path can name a person or an order. */
export const withoutQuery = (address: string): string => address.replace(/[?#].*$/s, '');

function read(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

export const originOf = (address: string): string | undefined => read(address)?.origin;

const LONGEST_HOST = 30;

/** Where the person is. Of a long name the end is kept: it tells whose site that is. */
export function nameSite(address: string): string {
  const host = read(address)?.host ?? '';
  return host.length > LONGEST_HOST ? `…${host.slice(-LONGEST_HOST)}` : host;
}

/** The site that is not ours, if one may be in view: it never stands under our name. */
export const getForeignHost = (
  {address, inView = [address]}: PageState,
  isOurs: (address: string) => boolean,
): string => nameSite(inView.find(page => !isOurs(page)) ?? '');

/** Whether an address matches a pattern from the back end. Invalid patterns match nothing. */
export function isMatch(pattern: string | undefined, address: string): boolean {
  try {
    return Boolean(pattern) && new RegExp(pattern ?? '').test(address);
  } catch {
    return false;
  }
}
