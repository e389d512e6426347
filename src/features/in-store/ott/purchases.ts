import {put} from '#/core/effects';
import {storeReference} from '#/core/storeReference';
import {loans} from '#/credit/pending-operations/loans';
import type {OperationKind} from '#/credit/pending-operations/operations';
import {addSignedPurchase, findSignedPurchase} from '#/credit/pending-operations/signedPurchases';
import {reportLoan} from '#/credit/reportLoan';
import {getMissingCard} from './actions';

/**
 * Loans that pay for a purchase at a merchant. Their `id` is the loan's uuid, their `subject` the merchant's
 * uuid. After a loan is signed, the one-time card still has to be created.
 */
export const purchases: OperationKind = {
  ...loans,
  name: 'purchase',
  *onSuccess(purchase) {
    reportLoan(purchase);
    const {amount, data, id, subject, title} = purchase;
    yield* put(
      addSignedPurchase({
        loanUuid: id,
        merchantUuid: subject,
        orderUuid: data?.orderUuid ?? '',
        title,
        amount,
        isInStore: data?.isInStore ?? false,
      }),
    );
  },
  open(purchase, hasSucceeded) {
    // The card may have arrived while the alert was open.
    if (hasSucceeded && findSignedPurchase(storeReference.getState(), purchase.id)) {
      storeReference.dispatch(getMissingCard(purchase.id));
    } else {
      loans.open(purchase, hasSucceeded);
    }
  },
  succeededText: 'missing_card_get',
};
