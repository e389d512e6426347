import type {Bill} from '#/api/types/billPay';
import type {Money} from '#/api/types/money';
import {adaptAmountStringToWire, amountE5ToDisplayValue} from '#/localisation/money';

/**
 * How the amount is determined: chosen from a list, fixed by the biller, or typed. 'none' if nothing is due.
 */
export function getAmountKind(bill: Bill): 'listed' | 'fixed' | 'typed' | 'none' {
  if (bill.availableAmounts?.length) {
    return 'listed';
  }
  const isFixed = bill.singleAvailableAmount || (bill.balance && !bill.supportsPartialPayment);
  if (!isFixed) {
    return 'typed';
  }
  const amount = bill.singleAvailableAmount ?? bill.balance?.amount;
  // A negative amount is a credit, so nothing is due.
  return amount && amount.amountE5 > 0 ? 'fixed' : 'none';
}

/** The initial text of the amount field. */
export const getSuggestedAmount = ({balance}: Bill): string =>
  balance ? amountE5ToDisplayValue(balance.amount.amountE5) : '';

/** The amount to pay. Undefined while the user still has to choose. */
export function getPayableAmount(
  bill: Bill,
  typedAmount = getSuggestedAmount(bill),
): Money | undefined {
  switch (getAmountKind(bill)) {
    case 'listed':
      return bill.singleAvailableAmount ?? undefined;
    case 'fixed':
      return bill.singleAvailableAmount ?? bill.balance?.amount;
    case 'typed':
      return Number(typedAmount) > 0
        ? adaptAmountStringToWire(typedAmount, bill.currencyCode)
        : undefined;
    case 'none':
      return undefined;
  }
}
