import {storeReference} from '#/core/storeReference';
import {loans} from '#/credit/pending-operations/loans';
import {getMissingCard, MISSING_CARD} from '#/credit/pending-operations/missingCards';
import type {OperationKind} from '#/credit/pending-operations/runOperation';
import {reportLoan} from '#/credit/reportLoan';

/**
 * The loans that pay for something in a shop, by their uuid and with the merchant as their subject.
 * Once one is signed, its one-time card is still to come.
 */
export const purchases: OperationKind = {
  ...loans,
  name: 'purchase',
  // Their answer is empty. Whether it is the person's first loan is told of cash and bills alone.
  report: purchase => reportLoan(purchase, {}),
  createFollowUp: purchase => ({...purchase, kind: MISSING_CARD, isAsking: false}),
  open(purchase, isMade) {
    if (isMade) {
      storeReference.dispatch(getMissingCard(purchase.id));
    } else {
      loans.open(purchase, isMade);
    }
  },
  openSucceededText: 'missing_card_get',
};
