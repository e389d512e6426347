import type {Bill} from '#/api/types/billPay';
import type {Money} from '#/api/types/money';
import {adaptAmountStringToWire, amountE5ToDisplayValue} from '#/localisation/money';

export const getFixedAmount = ({balance, singleAvailableAmount}: Bill): Money | undefined =>
  singleAvailableAmount ?? balance?.amount;

/** Returns how the amount is determined: chosen from a list, fixed by the biller, or typed by the user. */
export function getAmountKind(bill: Bill): 'listed' | 'fixed' | 'typed' {
  if (bill.availableAmounts?.length) {
    return 'listed';
  }
  const isFixed = bill.singleAvailableAmount || (bill.balance && !bill.supportsPartialPayment);
  return isFixed ? 'fixed' : 'typed';
}

/** The initial text of the amount field. */
export const getSuggestedAmount = ({balance}: Bill): string =>
  balance ? amountE5ToDisplayValue(balance.amount.amountE5) : '';

/** Returns the amount to pay, or undefined if the user hasn't chosen one yet. */
export function getPayableAmount(
  bill: Bill,
  typedAmount = getSuggestedAmount(bill),
): Money | undefined {
  switch (getAmountKind(bill)) {
    case 'listed':
      return bill.singleAvailableAmount ?? undefined;
    case 'fixed':
      return getFixedAmount(bill);
    case 'typed':
      return adaptAmountStringToWire(typedAmount, bill.currencyCode);
  }
}
