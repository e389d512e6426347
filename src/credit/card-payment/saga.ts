import type {PayloadAction} from '@reduxjs/toolkit';
import {type ApiError, isInDoubt} from '#/api/errors';
import * as api from '#/api/payments';
import {requireAnswer, toApiError} from '#/api/requests';
import type {CardPaymentRequest} from '#/api/types/payments';
import {
  all,
  call,
  delay,
  put,
  type SagaGenerator,
  select,
  takeEvery,
  takeLeading,
} from '#/core/effects';
import {getCurrentScreen, isInFront, navigate, navigateByName} from '#/core/navigation';
import type {RootState} from '#/core/state';
import * as actions from '#/credit/actions';
import {translate} from '#/localisation/i18n';
import {showAlert} from '#/platform/showAlert';
import {logOutRequestCompleted, resumedSession} from '#/session/auth/actions';
import {duringSession} from '#/session/duringSession';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';
import {refreshCredit} from '../refreshCredit';
import {handleAction, type PaymentOutcome, readOutcome} from './cardActionHandler';
import {unfinishedPayment} from './unfinishedPayment';

/** How long the back end takes to count a payment that the bank has let through. */
const COUNTING_MS = 5000;
const REFRESH_MS = 1000;

/** How long a browser may keep running a page after cancelling its requests to close it. */
const LEAVING_MS = 1000;

type Screen = ReturnType<typeof getCurrentScreen>;

const getRepayment = ({repayment}: RootState) => repayment;

/** Shows a failure on the screen where the payment began, or in an alert if that was left. */
function* tellFailure(message: string, screen?: Screen) {
  if (isInFront(screen)) {
    yield* put(actions.setErrorMessage(message));
  } else {
    showAlert({title: message});
  }
}

/** Opens the list of payments, freshly loaded: it shows whether this one was made after all. */
export function* tellDoubt(message: string) {
  yield* call(refreshCredit);
  navigate({routeName: 'Repayment'});
  showAlert({title: message});
}

function* tellOutcome({isPaid, message}: PaymentOutcome, screen?: Screen) {
  yield* put(actions.resetThreeDSecureDetails());
  if (isPaid) {
    yield* put(actions.threeDSecureSuccess());
    return;
  }
  const isUnclear = isPaid === undefined;
  if (isUnclear) {
    // If the page is being closed, this code never continues, and the next page load reports it.
    yield* delay(LEAVING_MS);
  }
  yield* call(untilUnlocked);
  yield* call(isUnclear ? tellDoubt : tellFailure, message, screen);
  yield* call(unfinishedPayment.forget);
}

const getDoubt = (): PaymentOutcome => ({message: translate('repayment_payment_unclear')});

const getOutcomeOfFailure = (error: ApiError): PaymentOutcome =>
  isInDoubt(error) ? getDoubt() : {isPaid: false, message: error.getMessage()};

function* pay(request: CardPaymentRequest): SagaGenerator<PaymentOutcome> {
  try {
    yield* call(unfinishedPayment.remember, {paymentDetails: {}});
    const details = yield* requireAnswer(api.makePayment, request);
    yield* put(actions.setThreeDSecureDetails(details));
    const {paymentIntentClientSecret: clientSecret} = details;
    if (!clientSecret) {
      return {message: translate('repayment_payment_processing')};
    }
    const {paymentDetails} = yield* select(getRepayment);
    yield* call(unfinishedPayment.remember, {clientSecret, paymentDetails});
    return yield* call(handleAction, clientSecret);
  } catch (error) {
    return getOutcomeOfFailure(toApiError(error));
  }
}

/** One payment from the request to its outcome. While it runs, another can't begin. */
function* makePayment({payload: request}: PayloadAction<CardPaymentRequest>) {
  const screen = getCurrentScreen();
  yield* put(actions.startBlockingNetworkRequest());
  yield* put(actions.clearErrorMessage());
  try {
    yield* call(duringSession, function* () {
      yield* call(tellOutcome, yield* call(pay, request), screen);
    });
  } finally {
    yield* put(actions.finishBlockingNetworkRequest());
  }
}

/** The payment went through: reload what the user owes, then open the receipt. */
function* confirm3DSecureSuccess() {
  yield* put(actions.startBlockingNetworkRequest());
  yield* put(actions.clearErrorMessage());
  try {
    yield* call(duringSession, function* () {
      yield* delay(COUNTING_MS);
      yield* call(refreshCredit);
      yield* delay(REFRESH_MS);
      yield* call(untilUnlocked);
      if (getCurrentScreen()?.name === 'MakePaymentSingleOption') {
        // Going back from the receipt must not lead to the payment form.
        navigate({routeName: 'Home'});
      }
      navigate({routeName: 'RepaymentConfirmationV2'});
      yield* call(unfinishedPayment.forget);
    });
  } finally {
    yield* put(actions.finishBlockingNetworkRequest());
  }
}

function* confirm3DSecureBillPaySuccess() {
  const {confirmationMessage, confirmationReference} = yield* select(getRepayment);
  yield* put(actions.clearErrorMessage());
  yield* call(untilUnlocked);
  // Going back must lead home, not to the payment form.
  navigate({routeName: 'Home'});
  navigateByName('SuccessLoan', {confirmationMessage, confirmationReference});
  yield* put(actions.resetThreeDSecureDetails());
}

/** Reports the outcome of a payment that was still running when the app was closed. */
function* resumePayment() {
  const payment = yield* call(unfinishedPayment.read);
  if (payment) {
    const {clientSecret, paymentDetails} = payment;
    yield* call(duringSession, function* () {
      yield* call(untilUnlocked);
      yield* put(actions.setStoredPaymentDetails(paymentDetails));
      yield* call(tellOutcome, clientSecret ? yield* call(readOutcome, clientSecret) : getDoubt());
    });
  }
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
