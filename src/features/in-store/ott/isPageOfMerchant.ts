/** Whether an address is on the merchant's site or one below it, and no less safe than its first page. */
export function isPageOfMerchant(merchantUrl: string, address: string): boolean {
  try {
    const shop = new URL(merchantUrl);
    const page = new URL(address);
    const site = shop.hostname.replace(/^www\./, '');
    const isSafe =
      page.protocol === 'https:' || (page.protocol === 'http:' && page.origin === shop.origin);
    return isSafe && site !== '' && `.${page.hostname}`.endsWith(`.${site}`);
  } catch {
    return false;
  }
}
