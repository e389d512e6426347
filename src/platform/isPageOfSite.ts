/**
 * Returns whether an address belongs to the site or one of its subdomains. An unencrypted address only
 * belongs to a site with the same unencrypted origin.
 */
export function isPageOfSite(siteAddress: string, address: string): boolean {
  try {
    const start = new URL(siteAddress);
    const page = new URL(address);
    const site = start.hostname.replace(/^www\./, '');
    const isSafe =
      page.protocol === 'https:' || (page.protocol === 'http:' && page.origin === start.origin);
    return isSafe && site !== '' && `.${page.hostname}`.endsWith(`.${site}`);
  } catch {
    return false;
  }
}
