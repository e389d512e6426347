import type {PayloadAction} from '@reduxjs/toolkit';
import {GenericError} from '#/api/errors';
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
import {fetchPaymentHeader} from '../fetchPaymentHeader';
import {loadingFlag} from '../loadingFlag';
import {setPendingOperation} from '../pending-operations/actions';
import {canStartOperation} from '../pending-operations/canStartOperation';
import {runOperation} from '../pending-operations/runOperation';
import {saveOperation} from '../pending-operations/saveOperation';
import {findPendingOperation, getPendingOperations} from '../pending-operations/selectors';
import {describeOperation} from '../pending-operations/statusAlerts';
import {watchUnconfirmed} from '../pending-operations/watchUnconfirmed';
import {refreshCredit} from '../refreshCredit';
import {charge, getDebtE5} from './charge';
import {repayments} from './repayments';

/**
 * The `subject` of all card payments that lower the debt. While one of them is unconfirmed, the user is
 * warned before starting another.
 */
const DEBT_SUBJECT = 'debt';

/** Throws if the debt has changed since it was shown, for example because of a payment on another phone. */
function* requireDebtAsShown(shownDebt: number) {
  yield* call(fetchPaymentHeader);
  if ((yield* select(getDebtE5)) !== shownDebt) {
    throw new GenericError(undefined, {message: translate('repayment_debt_changed')});
  }
}

function* pay(request: CardPaymentRequest, screen: Screen) {
  const {cardUuid, idempotencyKey: id} = request;
  // Read the debt now, because it may be refetched while an alert is open.
  const shownDebt = yield* select(getDebtE5);
  if (!(yield* call(canStartOperation, repayments, DEBT_SUBJECT, {id, cardUuid}))) {
    return;
  }
  const earlier = yield* select(findPendingOperation, repayments, id);
  // Don't check the debt before a retry: the first attempt may have succeeded and lowered the debt.
  if (!earlier) {
    yield* call(requireDebtAsShown, shownDebt);
  }
  const {cards} = yield* select(getRepayment);
  const card = cards.find(({uuid}) => uuid === cardUuid);
  const payment = {
    id,
    subject: DEBT_SUBJECT,
    title: translate('repayment_by_card', {method: card && nameCard(card)}),
    amount: formatAmount(request.amount?.amountE5 ?? 0),
    debtE5: earlier?.debtE5 ?? shownDebt,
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

/**
 * Deletes `debtE5` from successful payments once the debt is lower, so that the note about them doesn't appear again if
 * the debt rises. The payments themselves are kept for a day, so that the app recognises a repetition. Payments whose
 * alert is still open have to stay unchanged, or closing the alert would have no effect.
 */
function* markSubtracted() {
  const {paymentHeader} = yield* select(getRepayment);
  const currentE5 = paymentHeader?.totalDue.amount.amountE5 ?? Number.POSITIVE_INFINITY;
  const subtracted = (yield* select(getPendingOperations)).filter(
    ({kind, isUserInformed, succeededAt, debtE5 = 0}) =>
      kind === repayments.name && succeededAt && isUserInformed && currentE5 < debtE5,
  );
  yield* all(subtracted.map(payment => call(saveOperation, {...payment, debtE5: undefined})));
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
    takeEvery([actions.setPaymentHeader, setPendingOperation], markSubtracted),
    takeEvery(actions.threeDSecureSuccess, confirm3DSecureSuccess),
    takeEvery(actions.threeDSecureBillPaySuccess, confirm3DSecureBillPaySuccess),
    call(watchUnconfirmed, repayments),
  ]);
}
