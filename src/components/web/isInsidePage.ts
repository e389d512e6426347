/** Whether the address is that of the page, or of a page below it on the same site. */
export function isInsidePage(page: string, address: string): boolean {
  try {
    const start = new URL(page);
    const next = new URL(address);
    const path = start.pathname.replace(/\/$/, '');
    return start.origin === next.origin && `${next.pathname}/`.startsWith(`${path}/`);
  } catch {
    return false;
  }
}
