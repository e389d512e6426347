import type {PaymentRow} from '#/api/types/payments';
import type {RootState} from '#/core/state';
import {readPrice} from '#/localisation/money';

/*
 * The back end can take a day to subtract a card payment from the debt. Until then, it doesn't list the payment
 * either. The debt itself is no sign, because purchases and other payments change it, too.
 */

/** Converts a formatted amount such as "$1,245.00" to hundred-thousandths of a peso. */
const toAmountE5 = (amount = '') => Math.round(Number(readPrice(amount)) * 100) * 1000;

const isByDebitCard = ({paymentMethod}: PaymentRow) =>
  paymentMethod !== 'SPEI' && paymentMethod !== 'tavu';

/** Counts how many card payments of this amount the back end lists. */
const countListed = ({repayment: {pastPayments}}: RootState, amountE5: number): number =>
  pastPayments?.pastPayments.filter(
    payment => isByDebitCard(payment) && toAmountE5(payment.amountValue.displayValue) === amountE5,
  ).length ?? 0;

/** Counts how many successful payments of this amount the back end hasn't subtracted from the debt yet. */
function countUnsettled(state: RootState, amountE5: number): number {
  const listedBefore = state.pendingOperations
    .filter(({amount, succeededAt}) => succeededAt && toAmountE5(amount) === amountE5)
    .flatMap(payment => payment.listedBefore ?? []);
  const listedSince = countListed(state, amountE5) - Math.min(...listedBefore);
  return listedBefore.length > 0 ? Math.max(listedBefore.length - listedSince, 0) : 0;
}

/** Returns how much the user has paid by card that isn't subtracted from the debt yet. */
export function getUnsettledE5(state: RootState): number {
  const amounts = new Set(state.pendingOperations.map(({amount}) => toAmountE5(amount)));
  return [...amounts].reduce(
    (sum, amountE5) => sum + amountE5 * countUnsettled(state, amountE5),
    0,
  );
}

/** Returns the `listedBefore` of a new payment. Undefined if the past payments haven't been fetched. */
export const getListedBefore = (state: RootState, amount: string): number | undefined =>
  state.repayment.pastPayments
    ? countListed(state, toAmountE5(amount)) + countUnsettled(state, toAmountE5(amount))
    : undefined;
