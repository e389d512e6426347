import type {RootState} from '#/core/state';
import {readPrice} from '#/localisation/money';
import type {PendingOperation} from '../pending-operations/actions';

/*
 * The back end can take a day to subtract a card payment from the debt. Until then, it doesn't list the payment
 * either. The debt itself is no sign, because purchases and other payments change it, too.
 */

/** Converts a formatted amount such as "$1,245.00" to hundred-thousandths of a peso. */
const toAmountE5 = (amount = '') => Math.round(Number(readPrice(amount)) * 100) * 1000;

/** Counts how many past payments of this amount the back end lists. */
const countListed = ({repayment: {pastPayments}}: RootState, amount?: string): number =>
  pastPayments?.pastPayments.filter(
    ({amountValue}) => toAmountE5(amountValue.displayValue) === toAmountE5(amount),
  ).length ?? 0;

/** Whether the back end has subtracted a successful payment from the debt. */
export const isSettled = (state: RootState, {amount, listPosition}: PendingOperation): boolean =>
  // Without the position, don't claim that the debt is still going to change.
  listPosition === undefined || countListed(state, amount) >= listPosition;

/** Returns the successful card payments that the back end hasn't subtracted from the debt yet. */
export const getUnsettled = (state: RootState) =>
  state.pendingOperations.filter(
    operation => operation.hasSucceeded && !isSettled(state, operation),
  );

/** Returns how much the user has paid by card that isn't subtracted from the debt yet. */
export const getUnsettledE5 = (state: RootState): number =>
  getUnsettled(state).reduce((sum, {amount}) => sum + toAmountE5(amount), 0);

/** Returns the `listPosition` of a new payment. Undefined if the past payments haven't been fetched. */
export const getNextListPosition = (state: RootState, amount: string): number | undefined =>
  state.repayment.pastPayments
    ? countListed(state, amount) +
      getUnsettled(state).filter(earlier => earlier.amount === amount).length +
      1
    : undefined;
