import type {PayloadAction} from '@reduxjs/toolkit';
import {GenericError} from '#/api/errors';
import type {CardPaymentRequest} from '#/api/types/payments';
import {nameCard} from '#/components/cards/nameCard';
import {all, call, put, type SagaGenerator, select, takeEvery, takeLeading} from '#/core/effects';
import {
  getCurrentScreen,
  isInFront,
  layUnderneath,
  navigate,
  navigateByName,
  type Screen,
} from '#/core/navigation';
import {showSuccessToast} from '#/core/toasts';
import * as actions from '#/credit/actions';
import {getRepayment} from '#/credit/selectors';
import {dateFormatter} from '#/localisation/dateFormatter';
import {translate} from '#/localisation/i18n';
import {showAmount} from '#/localisation/money';
import {carryOut} from '#/session/carryOut';
import {loadingFlag} from '../busySteps';
import {fetchPaymentHeader} from '../fetchPaymentHeader';
import {
  canStartOperation,
  describeOperation,
  findPendingOperation,
  runOperation,
  showSucceeded,
  watchUnconfirmed,
} from '../pending-operations/runOperation';
import {refreshCredit} from '../refreshCredit';
import {charge, getDebtE5} from './charge';
import {repayments} from './repayments';

/** One payment at a time may be in doubt, whatever its amount or its card: it lowers the same debt. */
const SUBJECT = 'debt';

function* writeReceipt({amount, cardUuid}: CardPaymentRequest): SagaGenerator<actions.CardReceipt> {
  const {cards} = yield* select(getRepayment);
  const card = cards.find(({uuid}) => uuid === cardUuid);
  return {
    date: dateFormatter(new Date().toISOString()),
    method: card ? nameCard(card) : '',
    amount: showAmount(amount?.amountE5 ?? 0),
  };
}

/** Fails when something was paid elsewhere since the person saw what they owe. */
function* requireDebtAsShown() {
  const shown = yield* select(getDebtE5);
  yield* call(fetchPaymentHeader);
  if ((yield* select(getDebtE5)) !== shown) {
    throw new GenericError(undefined, {message: translate('repayment_debt_changed')});
  }
}

/** The payment as the person sees it, and what is needed to ask for it again. */
const describePayment = (request: CardPaymentRequest, receipt: actions.CardReceipt) => ({
  id: request.idempotencyKey,
  subject: SUBJECT,
  title: translate('repayment_by_card', {method: receipt.method}),
  amount: receipt.amount,
  words: {date: receipt.date, method: receipt.method, request: JSON.stringify(request)},
  facts: {cardUuid: request.cardUuid},
});

function* pay(request: CardPaymentRequest, screen: Screen) {
  const {cardUuid, idempotencyKey: id} = request;
  if (!(yield* call(canStartOperation, repayments, SUBJECT, {id, cardUuid}))) {
    return;
  }
  const inDoubt = yield* select(findPendingOperation, repayments, id);
  // What is asked for again may be the reason why less is owed.
  if (!inDoubt) {
    yield* call(requireDebtAsShown);
  }
  const receipt = yield* call(writeReceipt, request);
  const payment = describePayment(request, receipt);
  const {hasSucceeded, response} = yield* runOperation(repayments, payment, (...asked) =>
    charge(request, ...asked),
  );
  if (!response) {
    yield* call(refreshCredit);
  }
  if (hasSucceeded && inDoubt) {
    // They may take it for another one with the same amount.
    yield* call(showSucceeded, repayments, {...payment, ...inDoubt});
  } else if (hasSucceeded && isInFront(screen)) {
    yield* put(actions.threeDSecureSuccess(receipt));
  } else if (hasSucceeded) {
    const title = translate('repayment_confirmation_screen_title_debit');
    showSuccessToast({title, text: describeOperation(payment)});
  }
}

/** One payment from the request to its outcome. While it runs, another can't begin. */
function* makePayment({payload: request}: PayloadAction<CardPaymentRequest>) {
  const order = {
    loadingFlag: loadingFlag,
    about: translate('left_payment'),
    setMessage: actions.setErrorMessage,
  };
  yield* put(actions.clearErrorMessage());
  yield* carryOut(order, function* (screen) {
    try {
      yield* pay(request, screen);
    } catch (error) {
      // The reason may be that something else is owed by now.
      yield* call(refreshCredit);
      throw error;
    }
  });
}

function confirm3DSecureSuccess({
  payload: receipt,
}: ReturnType<typeof actions.threeDSecureSuccess>) {
  if (getCurrentScreen()?.name === 'MakePaymentSingleOption') {
    // Going back from the receipt must not lead to the payment form.
    layUnderneath('Home');
  }
  navigate({routeName: 'RepaymentConfirmationV2', params: receipt});
}

function* confirm3DSecureBillPaySuccess({payload: receipt}: PayloadAction<object | undefined>) {
  yield* put(actions.clearErrorMessage());
  // Going back must lead home, not to the payment form.
  layUnderneath('Home');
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
