import type {Bill} from '#/api/types/billPay';
import type {Money} from '#/api/types/money';
import {adaptAmountStringToWire, amountE5ToDisplayValue} from '#/localisation/money';

export const getFixedAmount = ({balance, singleAvailableAmount}: Bill): Money | undefined =>
  singleAvailableAmount ?? balance?.amount;

/**
 * Returns how the amount is determined: chosen from a list, fixed by the biller, or typed by the user.
 * Returns 'none' if the fixed amount can't be paid, because it is zero or negative.
 */
export function getAmountKind(bill: Bill): 'listed' | 'fixed' | 'typed' | 'none' {
  if (bill.availableAmounts?.length) {
    return 'listed';
  }
  const isFixed = bill.singleAvailableAmount || (bill.balance && !bill.supportsPartialPayment);
  if (!isFixed) {
    return 'typed';
  }
  return (getFixedAmount(bill)?.amountE5 ?? 0) > 0 ? 'fixed' : 'none';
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
      return Number(typedAmount) > 0
        ? adaptAmountStringToWire(typedAmount, bill.currencyCode)
        : undefined;
    case 'none':
      return undefined;
  }
}
