import {reportError} from '#/core/reportError';
import {getValueFromAmount} from '#/localisation/money';
import {attribution} from '#/platform/attribution';
import {randomUuid} from '#/platform/randomUuid';
import type {CashOffer} from './actions';

const CURRENCY = 'MXN';

/** The user has chosen how much to borrow. */
export function reportStartedLoan({amount}: CashOffer) {
  const value = getValueFromAmount(amount.amount);
  const data = {amount: String(value), merchant: 'Tavu', type: 'direct_loan'};
  for (const name of ['start_direct_loan', 'begin_checkout']) {
    attribution.logEvent(name, {value, currency: CURRENCY, data}).catch(reportError);
  }
}

/** The loan is made. */
export function reportConfirmedLoan({amount}: CashOffer) {
  const data = {type: 'Direct Loan', screen: 'StartDirectLoanScreen', merchant: 'Tavu'};
  attribution
    .logEvent('PURCHASE', {
      value: getValueFromAmount(amount.amount),
      currency: CURRENCY,
      transactionId: randomUuid(),
      data,
    })
    .catch(reportError);
}
