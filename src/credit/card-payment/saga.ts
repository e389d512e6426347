import type {PayloadAction} from '@reduxjs/toolkit';
import {GenericError, isInDoubt, NoResponseError} from '#/api/errors';
import * as api from '#/api/payments';
import {requireAnswer, toApiError} from '#/api/requests';
import type {CardPaymentRequest, ThreeDSecureDetails} from '#/api/types/payments';
import {
  all,
  call,
  delay,
  put,
  race,
  type SagaGenerator,
  select,
  takeEvery,
  takeLeading,
} from '#/core/effects';
import {
  getCurrentScreen,
  isInFront,
  layUnderneath,
  navigate,
  navigateByName,
} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {showSuccessToast} from '#/core/toasts';
import {untilArrived} from '#/core/upToDate';
import * as actions from '#/credit/actions';
import {dateFormatter} from '#/localisation/dateFormatter';
import {translate} from '#/localisation/i18n';
import {showAmount} from '#/localisation/money';
import {duringSession} from '#/session/duringSession';
import {tellFailure} from '#/session/tellFailure';
import {withBusyMark} from '../busySteps';
import {fetchPaymentHeader} from '../fetchPaymentHeader';
import {refreshCredit} from '../refreshCredit';
import type {KeepFacts} from '../under-way/actions';
import {describe, followDoubts, mayBegin, undertake} from '../under-way/undertake';
import {handleAction} from './cardActionHandler';
import {COUNTING_MS, getFacts, isLikeEarlier, repayments} from './repayments';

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
  yield* tellFailure(error, screen, actions.setErrorMessage, translate('left_payment'));
}

function* writeReceipt({amount, cardUuid}: CardPaymentRequest): SagaGenerator<actions.CardReceipt> {
  const {cards} = yield* select(getRepayment);
  const {brand = '', lastFourDigits = ''} = cards.find(({uuid}) => uuid === cardUuid) ?? {};
  return {
    date: dateFormatter(new Date().toISOString()),
    method: `${brand} - *${lastFourDigits}`,
    amount: showAmount(amount?.amountE5 ?? 0),
  };
}

const getDebt = ({repayment}: RootState) => repayment.paymentHeader?.totalDue.amount.amountE5;

/** What is owed. Fails when something was paid elsewhere since the person saw it. */
function* requireDebtAsShown() {
  const shown = yield* select(getDebt);
  yield* call(fetchPaymentHeader);
  if ((yield* select(getDebt)) !== shown) {
    throw new GenericError(undefined, {message: translate('repayment_debt_changed')});
  }
  return shown;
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
    const {paymentIntentClientSecret: clientSecret} = details;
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

/** The payment as the person sees it, and what is needed to find it again. */
function* describePayment(request: CardPaymentRequest) {
  const {amount, ...words} = yield* call(writeReceipt, request);
  const {pastPayments} = yield* select(getRepayment);
  return {
    id: request.idempotencyKey,
    subject: SUBJECT,
    title: translate('repayment_by_card', {method: words.method}),
    amount,
    words,
    facts: getFacts(request, pastPayments),
  };
}

/** While no less is owed, only the list of payments tells whether this very one is new. */
function* requireLessDebt(before: number | undefined) {
  yield* race([untilArrived('debt'), delay(COUNTING_MS)]);
  if ((yield* select(getDebt)) === before) {
    throw new NoResponseError();
  }
}

function* pay(request: CardPaymentRequest, screen: Screen) {
  const {cardUuid, idempotencyKey: id} = request;
  if (!(yield* call(mayBegin, repayments, SUBJECT, {id, cardUuid}))) {
    return;
  }
  const debt = yield* call(requireDebtAsShown);
  const payment = yield* call(describePayment, request);
  const receipt = {...payment.words, amount: payment.amount};
  const {isMade, answer} = yield* undertake(repayments, payment, function* (keepFacts) {
    yield* call(charge, request, keepFacts);
    yield* delay(COUNTING_MS);
    yield* call(refreshCredit);
    yield* delay(REFRESH_MS);
    if (isLikeEarlier(payment.facts)) {
      yield* call(requireLessDebt, debt);
    }
    return receipt;
  });
  if (!answer) {
    yield* call(refreshCredit);
  }
  if (isMade && isInFront(screen)) {
    yield* put(actions.threeDSecureSuccess(receipt));
  } else if (isMade) {
    const title = translate('repayment_confirmation_screen_title_debit');
    showSuccessToast({title, text: describe(payment)});
  }
}

/** One payment from the request to its outcome. While it runs, another can't begin. */
function* makePayment({payload: request}: PayloadAction<CardPaymentRequest>) {
  const screen = getCurrentScreen();
  yield* withBusyMark(
    () => duringSession(() => pay(request, screen)),
    error => tellUnpaid(error, screen),
  );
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

function* confirm3DSecureBillPaySuccess({
  payload: receipt,
}: ReturnType<typeof actions.threeDSecureBillPaySuccess>) {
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
    call(followDoubts, repayments),
  ]);
}
