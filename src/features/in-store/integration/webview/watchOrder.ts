/**
 * Guesses from the shop's pages when an order is paid, since none of them says so: who has paid comes
 * from the checkout to a page that is new to them, and who still thinks about it goes back.
 */
export function watchOrder() {
  const known = new Set<string>();
  let thanks = '';
  let isFromCheckout = false;
  /** Takes each page that the person comes to, and tells whether they have paid by then. */
  return (page: string, isCheckout: boolean): boolean => {
    const isPaid = isFromCheckout && !isCheckout && !known.has(page);
    isFromCheckout = isCheckout;
    if (isPaid) {
      thanks = page;
    } else if (page !== thanks) {
      // The next order may end on the same page.
      known.add(page);
    }
    return isPaid;
  };
}
