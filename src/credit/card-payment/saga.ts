import type {PayloadAction} from '@reduxjs/toolkit';
import {GenericError, isInDoubt, NoResponseError} from '#/api/errors';
import * as api from '#/api/payments';
import {requireAnswer, requireMembers, toApiError} from '#/api/requests';
import type {CardPaymentRequest, ThreeDSecureDetails} from '#/api/types/payments';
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
import {getCurrentScreen, layUnderneath, navigate, navigateByName} from '#/core/navigation';
import type {RootState} from '#/core/state';
import * as actions from '#/credit/actions';
import {dateFormatter, getDeviceLanguage} from '#/localisation/dateFormatter';
import {translate} from '#/localisation/i18n';
import {showAmount} from '#/localisation/money';
import {duringSession} from '#/session/duringSession';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';
import {tellFailure} from '#/session/tellFailure';
import {withBusyMark} from '../busySteps';
import {fetchPaymentHeader} from '../fetchPaymentHeader';
import {refreshCredit} from '../refreshCredit';
import {followDoubts, type KeepFacts, mayBegin, undertake} from '../under-way/undertake';
import {handleAction} from './cardActionHandler';
import {COUNTING_MS, countLike, repayments} from './repayments';

const REFRESH_MS = 1000;
const PAUSE_BEFORE_SECOND_REQUEST_MS = 2000;

/** One payment at a time may be in doubt, whatever its amount or its card: it lowers the same debt. */
const SUBJECT = 'debt';

type Screen = ReturnType<typeof getCurrentScreen>;

const getRepayment = ({repayment}: RootState) => repayment;

/**
 * Shows a failure on the screen where the payment began, or in an alert if that was left. The reason
 * may be that something else is owed by now.
 */
function* tellUnpaid(error: unknown, screen: Screen) {
  yield* call(refreshCredit);
  yield* tellFailure(error, screen, actions.setErrorMessage);
}

function* writeReceipt({amount, cardUuid}: CardPaymentRequest): SagaGenerator<actions.CardReceipt> {
  const {cards} = yield* select(getRepayment);
  const {brand = '', lastFourDigits = ''} = cards.find(({uuid}) => uuid === cardUuid) ?? {};
  return {
    date: dateFormatter(new Date(), getDeviceLanguage().includes('es') ? 'es-MX' : 'en-US'),
    method: `${brand} - *${lastFourDigits}`,
    amount: showAmount(amount?.amountE5 ?? 0),
  };
}

const getDebt = ({repayment}: RootState) => repayment.paymentHeader?.totalDue.amount.amountE5;

/** Fails when something was paid elsewhere since the person saw what they owe. */
function* requireDebtAsShown() {
  const shown = yield* select(getDebt);
  yield* call(fetchPaymentHeader);
  if ((yield* select(getDebt)) !== shown) {
    throw new GenericError(undefined, {message: translate('repayment_debt_changed')});
  }
}

/**
 * Without an answer it asks once more, since the bank may be waiting for the person. By the key of
 * the request the back end knows that it is the same payment.
 */
function* requestCharge(request: CardPaymentRequest): SagaGenerator<ThreeDSecureDetails> {
  try {
    return yield* requireAnswer(api.makePayment, request);
  } catch (error) {
    if (!isInDoubt(toApiError(error))) {
      throw error;
    }
    yield* delay(PAUSE_BEFORE_SECOND_REQUEST_MS);
    try {
      return yield* requireAnswer(api.makePayment, request);
    } catch {
      // Even a refusal says nothing here: its reason may be that the first request was carried out.
      throw error;
    }
  }
}

/** Charges the card, with the consent of its bank. Fails when that refused, or when nobody can tell. */
function* charge(request: CardPaymentRequest, keepFacts: KeepFacts) {
  const details = yield* call(requestCharge, request);
  yield* put(actions.setThreeDSecureDetails(details));
  try {
    const {paymentIntentClientSecret: clientSecret} = requireMembers(
      details,
      'paymentIntentClientSecret',
    );
    yield* keepFacts({clientSecret});
    const {isPaid, message} = yield* call(handleAction, clientSecret);
    if (isPaid === undefined) {
      throw new NoResponseError();
    }
    if (!isPaid) {
      throw new GenericError(undefined, {message});
    }
  } finally {
    yield* put(actions.resetThreeDSecureDetails());
  }
}

function* pay(request: CardPaymentRequest) {
  const id = request.idempotencyKey;
  if (!(yield* call(mayBegin, repayments, SUBJECT, id))) {
    return;
  }
  yield* call(requireDebtAsShown);
  const receipt = yield* call(writeReceipt, request);
  const {amount, date, method} = receipt;
  const {pastPayments} = yield* select(getRepayment);
  const likeBefore = String(countLike(receipt, pastPayments?.pastPayments ?? []));
  const payment = {
    id,
    subject: SUBJECT,
    title: translate('repayment_by_card', {method}),
    amount,
    facts: {date, method, likeBefore},
  };
  const {isMade, answer} = yield* undertake(repayments, payment, function* (keepFacts) {
    yield* call(charge, request, keepFacts);
    yield* put(actions.threeDSecureSuccess(receipt));
    // Until the receipt opens, whoever closes the app has not heard of it.
    yield* delay(COUNTING_MS + REFRESH_MS);
    yield* call(untilUnlocked);
    return receipt;
  });
  if (!isMade) {
    yield* call(refreshCredit);
  } else if (!answer) {
    yield* put(actions.threeDSecureSuccess(receipt));
  }
}

/** One payment from the request to its outcome. While it runs, another can't begin. */
function* makePayment({payload: request}: PayloadAction<CardPaymentRequest>) {
  const screen = getCurrentScreen();
  yield* withBusyMark(
    () => duringSession(() => pay(request)),
    error => tellUnpaid(error, screen),
  );
}

/** The payment went through: reload what the user owes, then open the receipt. */
function* confirm3DSecureSuccess({
  payload: receipt,
}: ReturnType<typeof actions.threeDSecureSuccess>) {
  yield* withBusyMark(() =>
    duringSession(function* () {
      yield* delay(COUNTING_MS);
      yield* call(refreshCredit);
      yield* delay(REFRESH_MS);
      yield* call(untilUnlocked);
      if (getCurrentScreen()?.name === 'MakePaymentSingleOption') {
        // Going back from the receipt must not lead to the payment form.
        layUnderneath('Home');
      }
      navigate({routeName: 'RepaymentConfirmationV2', params: receipt});
    }),
  );
}

function* confirm3DSecureBillPaySuccess({
  payload: facts,
}: ReturnType<typeof actions.threeDSecureBillPaySuccess>) {
  const {confirmationMessage, confirmationReference} = yield* select(getRepayment);
  yield* put(actions.clearErrorMessage());
  yield* call(untilUnlocked);
  // Going back must lead home, not to the payment form.
  layUnderneath('Home');
  navigateByName('SuccessLoan', {...facts, confirmationMessage, confirmationReference});
  yield* put(actions.resetThreeDSecureDetails());
}

export function* cardPaymentSaga() {
  yield* all([
    takeLeading(actions.processPayment, makePayment),
    takeEvery(actions.threeDSecureSuccess, confirm3DSecureSuccess),
    takeEvery(actions.threeDSecureBillPaySuccess, confirm3DSecureBillPaySuccess),
    call(followDoubts, repayments),
  ]);
}
