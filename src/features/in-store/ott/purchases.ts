import {storeReference} from '#/core/storeReference';
import {loans} from '#/credit/pending-operations/loans';
import {getMissingCard, MISSING_CARD} from '#/credit/pending-operations/missingCards';
import type {OperationKind} from '#/credit/pending-operations/runOperation';
import {reportLoan} from '#/credit/reportLoan';

/**
 * Loans that pay for a purchase at a merchant. Their `id` is the loan's uuid, their `subject` the merchant's
 * uuid. After a loan is signed, the one-time card still has to be created.
 */
export const purchases: OperationKind = {
  ...loans,
  name: 'purchase',
  // The empty response skips checking whether this is the user's first loan. First loans are only reported
  // for cash and bills.
  report: purchase => reportLoan(purchase, {}),
  createFollowUp: purchase => ({...purchase, kind: MISSING_CARD, isAsking: false}),
  open(purchase, hasSucceeded) {
    if (hasSucceeded) {
      storeReference.dispatch(getMissingCard(purchase.id));
    } else {
      loans.open(purchase, hasSucceeded);
    }
  },
  openSucceededText: 'missing_card_get',
};
