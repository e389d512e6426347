import type {StoredPaymentDetails} from '#/credit/actions';
import {secureStorage} from '#/platform/secureStorage';

const KEY = 'repayment.unfinishedPayment';

interface UnfinishedPayment {
  /** Missing until the back end has answered. */
  clientSecret?: string;
  paymentDetails: StoredPaymentDetails;
}

/**
 * The payment that is under way. The phone may end the app while the person is on the page of their
 * bank, and they want to know all the same what became of their money.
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
