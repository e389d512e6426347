/**
 * Tells when the person leaves the checkout, and guesses whether they have paid, since no page of a
 * shop says so: who has paid comes to a page that is new to them, and who still thinks about it goes
 * back.
 */
export function watchOrder() {
  const known = new Set<string>();
  let thanks = '';
  let isFromCheckout = false;
  /** Takes each page of the shop that the person comes to. */
  return (page: string, isCheckout: boolean): {hasPaid: boolean} | undefined => {
    const hasLeft = isFromCheckout && !isCheckout;
    const hasPaid = hasLeft && !known.has(page);
    isFromCheckout = isCheckout;
    if (hasPaid) {
      thanks = page;
    } else if (page !== thanks) {
      // The next order may end on the same page.
      known.add(page);
    }
    return hasLeft ? {hasPaid} : undefined;
  };
}
