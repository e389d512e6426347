import type {PayloadAction} from '@reduxjs/toolkit';
import type {CardPaymentRequest} from '#/api/types/payments';
import {nameCard} from '#/components/cards/nameCard';
import {all, call, put, select, takeEvery, takeLeading} from '#/core/effects';
import {
  getCurrentScreen,
  isInFront,
  navigate,
  navigateByName,
  openBelowNextScreen,
  type Screen,
} from '#/core/navigation';
import {showSuccessToast} from '#/core/toasts';
import * as actions from '#/credit/actions';
import {getRepayment} from '#/credit/selectors';
import {translate} from '#/localisation/i18n';
import {formatAmount} from '#/localisation/money';
import {carryOut} from '#/session/carryOut';
import {loadingFlag} from '../loadingFlag';
import {canStartOperation} from '../pending-operations/canStartOperation';
import {runOperation} from '../pending-operations/runOperation';
import {describeOperation} from '../pending-operations/statusAlerts';
import {watchUnconfirmed} from '../pending-operations/watchUnconfirmed';
import {refreshCredit} from '../refreshCredit';
import {charge} from './charge';
import {repayments} from './repayments';

/**
 * The `subject` of all card payments that lower the debt. While one of them is unconfirmed, the user is
 * warned before starting another.
 */
const DEBT_SUBJECT = 'debt';

function* pay(request: CardPaymentRequest, screen: Screen) {
  const {cardUuid, idempotencyKey: id} = request;
  if (!(yield* call(canStartOperation, repayments, DEBT_SUBJECT, {id, cardUuid}))) {
    return;
  }
  const {cards} = yield* select(getRepayment);
  const card = cards.find(({uuid}) => uuid === cardUuid);
  const method = card && nameCard(card);
  const payment = {
    id,
    subject: DEBT_SUBJECT,
    title: translate('repayment_by_card', {method}),
    amount: formatAmount(request.amount?.amountE5 ?? 0),
    method,
    cardUuid,
  };
  const {hasSucceeded} = yield* runOperation(repayments, payment, savePayment =>
    charge(request, savePayment),
  );
  if (hasSucceeded && isInFront(screen)) {
    yield* put(actions.threeDSecureSuccess());
  } else if (hasSucceeded) {
    const title = translate('repayment_confirmation_screen_title_debit');
    showSuccessToast({title, text: describeOperation(payment)});
  }
}

function* makePayment({payload: request}: PayloadAction<CardPaymentRequest>) {
  yield* put(actions.clearErrorMessage());
  yield* carryOut({loadingFlag, setMessage: actions.setErrorMessage}, screen =>
    pay(request, screen),
  );
  // Refetch the debt after a rejection, too, because the reason may be that the debt has changed.
  yield* call(refreshCredit);
}

function confirm3DSecureSuccess() {
  if (getCurrentScreen()?.name === 'MakePaymentSingleOption') {
    // Going back from the receipt must not lead to the payment form.
    openBelowNextScreen('Home');
  }
  navigate({routeName: 'RepaymentConfirmationV2'});
}

function* confirm3DSecureBillPaySuccess({payload: receipt}: PayloadAction<object | undefined>) {
  yield* put(actions.clearErrorMessage());
  // Going back from the receipt must lead home, not to the payment form.
  openBelowNextScreen('Home');
  navigateByName('SuccessLoan', receipt);
  yield* put(actions.resetThreeDSecureDetails());
}

export function* cardPaymentSaga() {
  yield* all([
    takeLeading(actions.processPayment, makePayment),
    takeEvery(actions.threeDSecureSuccess, confirm3DSecureSuccess),
    takeEvery(actions.threeDSecureBillPaySuccess, confirm3DSecureBillPaySuccess),
    call(watchUnconfirmed, repayments),
  ]);
}
