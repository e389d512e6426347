import * as api from '#/api/inStore';
import {apiSaga, requireResponse} from '#/api/requests';
import type {ExistingLoanBlock} from '#/api/types/inStore';
import {all, call, put, select, takeLeading} from '#/core/effects';
import {getCurrentScreen, navigate} from '#/core/navigation';
import {storeReference} from '#/core/storeReference';
import {showSuccessToast} from '#/core/toasts';
import {canStartOperation} from '#/credit/pending-operations/canStartOperation';
import type {OperationKind, PendingOperation} from '#/credit/pending-operations/operations';
import {runOperation} from '#/credit/pending-operations/runOperation';
import {describeOperation} from '#/credit/pending-operations/statusAlerts';
import {watchUnconfirmed} from '#/credit/pending-operations/watchUnconfirmed';
import {refreshCredit} from '#/credit/refreshCredit';
import {translate} from '#/localisation/i18n';
import {carryOut} from '#/session/carryOut';
import * as actions from './actions';
import {replaceOttFlow} from './ottFlow';
import {finishInBackground} from './purchaseSteps';
import {getFlowTitle, getOtt} from './selectors';

/** Unblocks a merchant after the earlier purchase there was cancelled. */
function* unblockMerchant({id: merchantUuid}: PendingOperation) {
  yield* put(actions.cancelledBlockingLoan(merchantUuid));
  const ott = yield* select(getOtt);
  if (ott.merchantDetails && ott.merchantUuid === merchantUuid) {
    yield* put(actions.setMerchantDetails({...ott.merchantDetails, existingLoanBlock: null}));
  }
}

/**
 * Opens the next step of the new purchase. Returns false if the user has left the cancellation screen.
 */
export function continuePurchase(merchantUuid: string): boolean {
  const state = storeReference.getState();
  const ott = getOtt(state);
  if (ott.merchantUuid !== merchantUuid || getCurrentScreen()?.name !== 'OTTExistingLoanBlock') {
    return false;
  }
  replaceOttFlow({
    screen: ott.paymentOptions.length > 0 ? 'OTTPaymentSelection' : 'OTTAmountEntry',
    title: getFlowTitle(state),
  });
  return true;
}

/**
 * Cancellations of a purchase that blocks new ones at its merchant. Their `id` is the merchant's uuid,
 * because the request doesn't name the purchase. Repeating the request could cancel a later purchase, so
 * cancellations aren't idempotent.
 */
const cancellations: OperationKind = {
  name: 'cancellation',
  *fetchStatus({id: merchantUuid}) {
    const details = yield* requireResponse(api.getMerchantDetails, merchantUuid);
    return details.existingLoanBlock ? 'notFound' : 'succeeded';
  },
  onSuccess: unblockMerchant,
  open: () => navigate({routeName: 'Repayment'}),
  openText: 'loan_none_open_action',
};

function* cancelPurchase(merchantUuid: string, {loanDetails, merchantName}: ExistingLoanBlock) {
  if (yield* call(canStartOperation, cancellations, merchantUuid)) {
    const cancellation = {
      id: merchantUuid,
      subject: merchantUuid,
      title: translate('ott_cancellation', {merchantName}),
      amount: loanDetails?.value.displayValue,
      closeForm: () => continuePurchase(merchantUuid),
    };
    const {hasSucceeded} = yield* runOperation(cancellations, cancellation, () =>
      apiSaga(api.cancelBlockingOTTLoan),
    );
    if (hasSucceeded && !continuePurchase(merchantUuid)) {
      const text = describeOperation(cancellation);
      showSuccessToast({title: translate('operation_succeeded'), text});
    }
    yield* call(refreshCredit);
  }
}

/** Cancels the earlier purchase that blocks the new one, then opens the new purchase's next step. */
function* cancelBlockingOTTLoan() {
  const {merchantDetails, merchantUuid} = yield* select(getOtt);
  const block = merchantDetails?.existingLoanBlock;
  if (!block) {
    continuePurchase(merchantUuid);
    return;
  }
  yield* put(actions.removeErrorMessage());
  yield* carryOut({...finishInBackground, setMessage: actions.setErrorMessage}, () =>
    cancelPurchase(merchantUuid, block),
  );
}

export function* cancellationSaga() {
  yield* all([
    takeLeading(actions.cancelBlockingLoan, cancelBlockingOTTLoan),
    call(watchUnconfirmed, cancellations),
  ]);
}
