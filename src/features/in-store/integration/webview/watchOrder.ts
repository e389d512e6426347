/**
 * Detects when the user leaves a merchant's checkout, and guesses whether they have paid. A page that they
 * haven't seen before is probably the order's confirmation. A page that they have seen means that they went
 * back.
 */
export function watchOrder() {
  const seenPages = new Set<string>();
  let confirmationPage = '';
  let wasInCheckout = false;
  /**
   * Must be called for each page of the merchant. Returns undefined unless the user has just left the
   * checkout.
   */
  return (page: string, isCheckout: boolean): {hasPaid: boolean} | undefined => {
    const hasLeft = wasInCheckout && !isCheckout;
    const hasPaid = hasLeft && !seenPages.has(page);
    wasInCheckout = isCheckout;
    if (hasPaid) {
      confirmationPage = page;
    } else if (page !== confirmationPage) {
      // Don't remember the confirmation page as seen, because the next order may end on it too.
      seenPages.add(page);
    }
    return hasLeft ? {hasPaid} : undefined;
  };
}
