import type {Bill} from '#/api/types/billPay';
import type {Money} from '#/api/types/money';
import {adaptAmountStringToWire, amountE5ToDisplayValue} from '#/localisation/money';

/** What the biller leaves to the person: one of some amounts, nothing, or any amount. */
export function getAmountKind(bill: Bill): 'listed' | 'fixed' | 'typed' {
  if (bill.availableAmounts?.length) {
    return 'listed';
  }
  const isFixed = bill.singleAvailableAmount || (bill.balance && !bill.supportsPartialPayment);
  return isFixed ? 'fixed' : 'typed';
}

/** What stands in the amount's field until something else is typed. */
export const getSuggestedAmount = ({balance}: Bill): string =>
  balance ? amountE5ToDisplayValue(balance.amount.amountE5) : '';

/** What is to be paid of a bill, or nothing where the person still has to say it. */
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
  }
}
