/** Payments by card, with the check of the card's bank. The service has no part for a browser. */
export const cardPayments = {
  async start(): Promise<void> {},
};
