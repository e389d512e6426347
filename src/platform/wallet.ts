/** Whether the app can add cards to the phone's wallet by itself. */
export const canAddCards = false;

/** Whether the phone's wallet holds a card that ends in these digits. */
export const checkCardTokenization = async (_lastFourDigits: string): Promise<boolean> => false;

/**
 * Calls the listener with the wallet's token for each added card. Returns a function that ends it.
 */
export const onWalletToken = (_listener: (token: string) => void) => () => {};

/** Has the wallet lead the person through adding a card. */
export async function initiateAddToGoogleWallet(_card: object): Promise<void> {
  throw new Error('This device has no wallet');
}
