import type {BillPayLoanRequest} from '#/api/types/billPay';
import {reportError} from '#/core/reportError';
import {getValueFromAmount} from '#/localisation/money';
import {type AttributionEvent, attribution} from '#/platform/attribution';

const SCREEN = 'BillPaymentScreen';

/** Reports that the user has entered an account number. */
export function reportStartedPayment() {
  const data = {type: 'bill_pay', screen: SCREEN, merchant: ''};
  attribution.logEvent('begin_checkout', {data}).catch(reportError);
}

/** Returns the event that is reported once the bill is paid. */
export function describePurchase({
  amount,
  billUuid,
  quantity,
}: BillPayLoanRequest): AttributionEvent {
  const value = getValueFromAmount({...amount, amountE5: amount.amountE5 * quantity});
  const data = {type: 'Bill Pay', screen: SCREEN, merchant: billUuid, value: String(value)};
  return {value, currency: 'MXN', data};
}
