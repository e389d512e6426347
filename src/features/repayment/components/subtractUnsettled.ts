import type {ShownAmount} from '#/api/types/money';
import type {PaymentHeader} from '#/api/types/payments';
import {formatAmount} from '#/localisation/money';

/**
 * Subtracts card payments that aren't settled yet from the amounts that the back end suggests. Otherwise, the user
 * could pay an instalment twice, or more than they owe. Removes a suggestion that is already paid.
 */
export function subtractUnsettled(
  paymentHeader: PaymentHeader,
  unsettledE5: number,
): PaymentHeader {
  if (unsettledE5 === 0) {
    return paymentHeader;
  }
  const subtract = ({amount}: ShownAmount): ShownAmount => {
    const amountE5 = Math.max(amount.amountE5 - unsettledE5, 0);
    return {amount: {...amount, amountE5}, displayValue: formatAmount(amountE5)};
  };
  const subtractFrom = <Suggestion extends {amountValueDisplayable?: ShownAmount | null}>(
    suggestion?: Suggestion | null,
  ) => {
    if (!suggestion?.amountValueDisplayable) {
      return suggestion;
    }
    const rest = subtract(suggestion.amountValueDisplayable);
    return rest.amount.amountE5 === 0
      ? null
      : {...suggestion, amountValue: rest, amountValueDisplayable: rest};
  };
  return {
    ...paymentHeader,
    header: subtractFrom(paymentHeader.header),
    notice: subtractFrom(paymentHeader.notice),
    totalDue: subtract(paymentHeader.totalDue),
  };
}
