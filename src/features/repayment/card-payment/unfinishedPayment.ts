import {secureStorage} from '#/platform/secureStorage';
import type {StoredPaymentDetails} from '../actions';

const KEY = 'repayment.unfinishedPayment';

export interface UnfinishedPayment {
  clientSecret: string;
  paymentDetails: StoredPaymentDetails;
}

/**
 * The payment that waits for the card's bank. The phone may end the app while the person is on the
 * bank's page, and they want to know all the same what became of their money.
 */
export const unfinishedPayment = {
  remember: (payment: UnfinishedPayment) =>
    secureStorage.setItem(KEY, JSON.stringify(payment)).catch(() => {}),
  forget: () => secureStorage.removeItem(KEY).catch(() => {}),

  async read(): Promise<UnfinishedPayment | undefined> {
    try {
      return JSON.parse((await secureStorage.getItem(KEY)) ?? '') ?? undefined;
    } catch {
      return undefined;
    }
  },
};
