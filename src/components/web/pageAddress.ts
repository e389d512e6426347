const LOCAL_OR_SCRIPT_ADDRESS = /^\s*(file|content|data|javascript):/i;

/** True for addresses that web pages in the app must not open. */
export const isBlockedAddress = (address: string): boolean =>
  address.includes('meli') || address === 'about:blank' || LOCAL_OR_SCRIPT_ADDRESS.test(address);

/** Removes the query and the fragment, because they can contain personal data that must not be logged. */
export const withoutQuery = (address: string): string => address.replace(/[?#].*$/s, '');

export function originOf(address: string): string | undefined {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
}

/** Whether an address matches a pattern from the back end. Invalid patterns match nothing. */
export function isMatch(pattern: string | undefined, address: string): boolean {
  try {
    return Boolean(pattern) && new RegExp(pattern ?? '').test(address);
  } catch {
    return false;
  }
}
