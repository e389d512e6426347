import type {Money} from '#/api/types/money';
import {reportError} from '#/core/reportError';
import {getValueFromAmount} from '#/localisation/money';
import {attribution} from '#/platform/attribution';

const SCREEN = 'BillPaymentScreen';

/** Call this when the user has entered the account to pay. */
export function reportStartedPayment() {
  const data = {type: 'bill_pay', screen: SCREEN, merchant: ''};
  attribution.logEvent('begin_checkout', {data}).catch(reportError);
}

function reportPurchase(amount: Money, data: Record<string, string>) {
  const value = getValueFromAmount(amount);
  const event = {value, currency: 'MXN', data: {...data, screen: SCREEN}};
  attribution.logEvent('PURCHASE', event).catch(reportError);
}

export const reportChosenAmount = (amount: Money, billUuid: string) =>
  reportPurchase(amount, {type: 'bill_pay', merchant: billUuid});

export const reportConfirmedPayment = (amount: Money, billUuid: string) =>
  reportPurchase(amount, {
    type: 'Bill Pay',
    merchant: billUuid,
    value: String(getValueFromAmount(amount)),
  });
