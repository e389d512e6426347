const LOCAL_OR_SCRIPT = /^\s*(file|content|data|javascript):/i;

/** Whether a page may not lead there. */
export const isRefused = (address: string): boolean =>
  address.includes('meli') || address === 'about:blank' || LOCAL_OR_SCRIPT.test(address);

/** An address as it may be reported: what follows the path can name a person or an order. */
export const withoutQuery = (address: string): string => address.replace(/[?#].*$/s, '');

export function originOf(address: string): string | undefined {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
}

/** Whether a pattern of the back end is found in an address. One that can't be read fits nothing. */
export function isMatch(pattern: string | undefined, address: string): boolean {
  try {
    return Boolean(pattern) && new RegExp(pattern ?? '').test(address);
  } catch {
    return false;
  }
}
