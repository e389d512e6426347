import type {PayloadAction} from '@reduxjs/toolkit';
import * as api from '#/api/payments';
import {getErrorMessage, requireAnswer} from '#/api/requests';
import type {CardPaymentRequest} from '#/api/types/payments';
import {all, call, delay, put, select, takeEvery, takeLeading} from '#/core/effects';
import {getCurrentScreen, navigate, navigateByName} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {cardPayments} from '#/platform/cardPayments';
import {showAlert} from '#/platform/showAlert';
import {logOutRequestCompleted, resumedSession} from '#/session/auth/actions';
import {duringSession} from '#/session/duringSession';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';
import * as actions from '../actions';
import {describeResult, handleAction} from './cardActionHandler';
import {unfinishedPayment} from './unfinishedPayment';

/** How long the back end takes to count a payment that the bank has let through. */
const COUNTING_MS = 5000;
const REFRESH_MS = 1000;

const getRepayment = ({repayment}: RootState) => repayment;

/** A failure is told on the screen of the payment, or wherever the person is by now. */
function* tellFailure(message: string) {
  yield* put(actions.resetThreeDSecureDetails());
  yield* call(untilUnlocked);
  if (getCurrentScreen()?.name === 'MakePaymentSingleOption') {
    yield* put(actions.setErrorMessage(message));
  } else {
    showAlert({title: message});
  }
}

function* finishWithBank(clientSecret: string) {
  const {paymentDetails, repaymentAmount} = yield* select(getRepayment);
  yield* call(unfinishedPayment.remember, {clientSecret, paymentDetails, repaymentAmount});
  const failure = yield* call(handleAction, clientSecret);
  yield* call(unfinishedPayment.forget);
  if (failure) {
    yield* call(tellFailure, failure);
  } else {
    yield* put(actions.threeDSecureSuccess());
    yield* put(actions.resetThreeDSecureDetails());
  }
}

/** One payment from the request to its outcome. While it runs, another can't begin. */
function* makePayment({payload}: PayloadAction<CardPaymentRequest>) {
  yield* put(actions.startBlockingNetworkRequest());
  yield* put(actions.clearErrorMessage());
  try {
    const details = yield* requireAnswer(api.makePayment, payload);
    yield* put(actions.setThreeDSecureDetails(details));
    if (details.paymentIntentClientSecret) {
      yield* call(duringSession, () => finishWithBank(details.paymentIntentClientSecret));
    } else {
      yield* put(actions.getLoanPayments());
      yield* call(tellFailure, translate('repayment_payment_processing'));
    }
  } catch (error) {
    yield* put(actions.setErrorMessage(getErrorMessage(error)));
    // The payment may have been made although its answer was lost.
    yield* put(actions.getLoanPayments());
  } finally {
    yield* put(actions.finishBlockingNetworkRequest());
  }
}

/** The payment went through: what is owed is fetched anew, and the receipt opens. */
function* confirm3DSecureSuccess() {
  yield* put(actions.startBlockingNetworkRequest());
  yield* put(actions.clearErrorMessage());
  try {
    yield* call(duringSession, function* () {
      yield* delay(COUNTING_MS);
      yield* put(actions.getLoanPayments());
      yield* delay(REFRESH_MS);
      yield* call(untilUnlocked);
      navigate({routeName: 'RepaymentConfirmationV2'});
    });
  } finally {
    yield* put(actions.finishBlockingNetworkRequest());
  }
}

function* confirm3DSecureBillPaySuccess() {
  const {confirmationMessage, confirmationReference} = yield* select(getRepayment);
  yield* put(actions.clearErrorMessage());
  yield* call(untilUnlocked);
  navigateByName('SuccessLoan', {confirmationMessage, confirmationReference});
  yield* put(actions.resetThreeDSecureDetails());
}

/** Tells what became of a payment that was with the bank when the app ended. */
function* resumePayment() {
  const payment = yield* call(unfinishedPayment.read);
  if (!payment) {
    return;
  }
  yield* call(duringSession, function* () {
    yield* call(untilUnlocked);
    const failure = describeResult(yield* call(cardPayments.readPayment, payment.clientSecret));
    yield* call(unfinishedPayment.forget);
    if (failure) {
      yield* call(tellFailure, failure);
    } else {
      yield* put(actions.setRepaymentAmount(payment.repaymentAmount ?? undefined));
      yield* put(actions.setStoredPaymentDetails(payment.paymentDetails));
      yield* put(actions.threeDSecureSuccess());
    }
  });
}

export function* cardPaymentSaga() {
  yield* all([
    takeLeading(actions.processPayment, makePayment),
    takeEvery(actions.threeDSecureSuccess, confirm3DSecureSuccess),
    takeEvery(actions.threeDSecureBillPaySuccess, confirm3DSecureBillPaySuccess),
    takeEvery(resumedSession, resumePayment),
    takeEvery(logOutRequestCompleted, unfinishedPayment.forget),
  ]);
}
