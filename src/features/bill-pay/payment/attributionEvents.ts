import type {BillPayLoanRequest} from '#/api/types/billPay';
import {reportError} from '#/core/reportError';
import {getValueFromAmount} from '#/localisation/money';
import {attribution} from '#/platform/attribution';

const SCREEN = 'BillPaymentScreen';

/** Call this when the user has entered the account to pay. */
export function reportStartedPayment() {
  const data = {type: 'bill_pay', screen: SCREEN, merchant: ''};
  attribution.logEvent('begin_checkout', {data}).catch(reportError);
}

/** Call this when the bill is paid. */
export function reportPaidBill({amount, billUuid, quantity}: BillPayLoanRequest) {
  const value = getValueFromAmount({...amount, amountE5: amount.amountE5 * quantity});
  const data = {type: 'Bill Pay', screen: SCREEN, merchant: billUuid, value: String(value)};
  attribution.logEvent('PURCHASE', {value, currency: 'MXN', data}).catch(reportError);
}
