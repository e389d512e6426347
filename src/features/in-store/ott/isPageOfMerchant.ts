/** Whether an address is safe to open, and on the merchant's site or one below it. */
export function isPageOfMerchant(merchantUrl: string, address: string): boolean {
  try {
    const site = new URL(merchantUrl).hostname;
    const {hostname, protocol} = new URL(address);
    return protocol === 'https:' && (hostname === site || hostname.endsWith(`.${site}`));
  } catch {
    return false;
  }
}
