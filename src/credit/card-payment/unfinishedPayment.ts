import type {StoredPaymentDetails} from '#/credit/actions';
import {secureStorage} from '#/platform/secureStorage';

const KEY = 'repayment.unfinishedPayment';

interface UnfinishedPayment {
  /** Missing until the back end has answered. */
  clientSecret?: string;
  paymentDetails: StoredPaymentDetails;
}

/**
 * The payment in progress. The phone may close the app while the user is on their bank's page, and
 * they still need to know what became of their money.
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
