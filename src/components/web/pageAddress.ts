import type {PageState} from '#/platform/ScriptedPage';

const LOCAL_OR_SCRIPT_ADDRESS = /^\s*(file|content|data|javascript):/i;

/** True for addresses that web pages in the app must not open. */
export const isBlockedAddress = (address: string): boolean =>
  address.includes('meli') || address === 'about:blank' || LOCAL_OR_SCRIPT_ADDRESS.test(address);

/** Removes the query and the fragment, because they can contain personal data that must not be logged. */
export const withoutQuery = (address: string): string => address.replace(/[?#].*$/s, '');

function parseAddress(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

export const originOf = (address: string): string | undefined => parseAddress(address)?.origin;

const MAX_HOST_LENGTH = 30;

/**
 * Returns the host of an address. If the host is long, its start is cut off, because its end shows who owns
 * the site.
 */
function getSiteName(address: string): string {
  const host = parseAddress(address)?.host ?? '';
  return host.length > MAX_HOST_LENGTH ? `…${host.slice(-MAX_HOST_LENGTH)}` : host;
}

/**
 * Returns the host of a third-party page that the web view may show, or an empty string. Screens use the host
 * as their title, so that users see whose page it is.
 */
export const getForeignHost = (
  {address, inView = [address]}: PageState,
  isOurs: (address: string) => boolean,
): string => getSiteName(inView.find(page => !isOurs(page)) ?? '');

/** Whether an address matches a pattern from the back end. Invalid patterns match nothing. */
export function isMatch(pattern: string | undefined, address: string): boolean {
  try {
    return Boolean(pattern) && new RegExp(pattern ?? '').test(address);
  } catch {
    return false;
  }
}
