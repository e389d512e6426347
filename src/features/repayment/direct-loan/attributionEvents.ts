import {reportError} from '#/core/reportError';
import {getValueFromAmount} from '#/localisation/money';
import {type AttributionEvent, attribution} from '#/platform/attribution';
import {randomUuid} from '#/platform/randomUuid';
import type {CashOffer} from './actions';

const CURRENCY = 'MXN';

/** Reports that the user has chosen how much to borrow. */
export function reportStartedLoan({amount}: CashOffer) {
  const value = getValueFromAmount(amount.amount);
  const data = {amount: String(value), merchant: 'Tavu', type: 'direct_loan'};
  for (const name of ['start_direct_loan', 'begin_checkout']) {
    attribution.logEvent(name, {value, currency: CURRENCY, data}).catch(reportError);
  }
}

/** Returns the event that is reported once the loan is confirmed. */
export const describePurchase = ({amount}: CashOffer): AttributionEvent => ({
  value: getValueFromAmount(amount.amount),
  currency: CURRENCY,
  transactionId: randomUuid(),
  data: {type: 'Direct Loan', screen: 'StartDirectLoanScreen', merchant: 'Tavu'},
});
