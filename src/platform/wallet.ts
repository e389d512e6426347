/** True if the app itself can add cards to the phone's wallet. */
export const canAddCards = false;

/** Returns whether the phone's wallet contains a card that ends in these digits. */
export const checkCardTokenization = async (_lastFourDigits: string): Promise<boolean> => false;

/**
 * Calls the listener whenever a card has been added to the wallet, with the wallet's id for the card. Returns
 * a function that stops this.
 */
export const onWalletToken = (_listener: (token: string) => void) => () => {};

/** Opens the wallet's own screens for adding a card. */
export async function initiateAddToGoogleWallet(_card: object): Promise<void> {
  throw new Error('This device has no wallet');
}
