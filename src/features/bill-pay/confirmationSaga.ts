import * as api from '#/api/billPay';
import type {ApiError} from '#/api/errors';
import {handleApiError, requireAnswer} from '#/api/requests';
import type {BillPayLoanConfirmation} from '#/api/types/billPay';
import {call, put, select, takeLeading} from '#/core/effects';
import {getCurrentScreen, isOpen} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {
  resetThreeDSecureDetails,
  setConfirmationMessage,
  threeDSecureBillPaySuccess,
} from '#/credit/actions';
import type {PaymentOutcome} from '#/credit/card-payment/cardActionHandler';
import {tellDoubt} from '#/credit/card-payment/saga';
import {noteDoubt} from '#/credit/loanInDoubt';
import {openSuccessScreen} from '#/credit/openSuccessScreen';
import {refreshCredit} from '#/credit/refreshCredit';
import {reportFirstLoan} from '#/credit/reportFirstLoan';
import {tellUnsignedLoan} from '#/credit/tellRefusedLoan';
import {showAlert} from '#/platform/showAlert';
import {updateDeviceLocation} from '#/session/device-state/actions';
import {duringSession} from '#/session/duringSession';
import {getHomeScreenSections} from '#/session/handover';
import * as actions from './actions';
import {askCardBank} from './askCardBank';
import {getBillsToPay} from './hub/actions';
import {showMessage, withBusyMark} from './paymentSteps';
import type {BillPaymentState} from './reducer';
import {getBillPayment} from './selectors';

type Confirmation = ReturnType<typeof actions.confirmBillPayLoan>['payload'];
type Screen = ReturnType<typeof getCurrentScreen>;

/** The payment as it stood when the person confirmed it. */
interface ConfirmedPayment extends BillPaymentState {
  loanUuid: string;
}

function* keepBiller(payment: ConfirmedPayment) {
  const {accountNumber, inputType, loanUuid, selectedBillProduct} = payment;
  if (selectedBillProduct && inputType) {
    const productUuid = selectedBillProduct.uuid;
    yield* put(actions.startAddBillerToRemind({productUuid, accountNumber, inputType, loanUuid}));
  }
}

function* showSuccess(answer: BillPayLoanConfirmation) {
  if (answer.threeDSecureDetails) {
    yield* put(threeDSecureBillPaySuccess());
    return;
  }
  const {amount, beneficiaryAccountId, confirmationMessage, firstDueDate, installments} = answer;
  yield* openSuccessScreen('SuccessBillPayLoan', {
    amount,
    beneficiaryAccountId,
    confirmationMessage,
    confirmationReference: answer.confirmationReference?.reference,
    firstDueDate,
    installments: String(installments),
  });
}

/** Shown on the payment screen, or in an alert if the user has left it. */
function* tellRefusal(refusal: ApiError, screen: Screen) {
  if (isOpen(screen)) {
    yield* call(showMessage, refusal);
  } else {
    handleApiError(refusal);
  }
}

/** Without an answer the bill may be paid. Reload the bills, so that it isn't offered again. */
function* tellFailure(error: unknown, title: string, screen: Screen) {
  yield* put(getBillsToPay());
  yield* tellUnsignedLoan(error, title, refusal => tellRefusal(refusal, screen));
}

/** The bank of the card has not paid, or doesn't say so yet. */
function* tellUnpaid({isPaid, message}: PaymentOutcome, screen: Screen) {
  yield* put(resetThreeDSecureDetails());
  if (isPaid === undefined) {
    yield* call(tellDoubt, message);
  } else if (isOpen(screen)) {
    yield* put(actions.updateErrorMessage(message));
  } else {
    showAlert({title: message});
  }
}

function* payBill(
  payment: ConfirmedPayment,
  {requiresDebitCard, addBillerToRemind}: Confirmation,
  screen: Screen,
) {
  const {loanUuid} = payment;
  const card = yield* select(({repayment}: RootState) => repayment.selectedDebitCard);
  yield* put(updateDeviceLocation());
  const cardUuid = requiresDebitCard ? card?.uuid : undefined;
  const answer = yield* noteDoubt(loanUuid, () =>
    requireAnswer(api.confirmBillPayLoan, {loanUuid, cardUuid}),
  );
  const {confirmationMessage, confirmationReference, threeDSecureDetails} = answer;
  yield* put(setConfirmationMessage({confirmationMessage, confirmationReference}));
  const outcome = threeDSecureDetails
    ? yield* call(askCardBank, threeDSecureDetails, payment)
    : {isPaid: true, message: ''};
  yield* put(getBillsToPay());
  yield* put(getHomeScreenSections(1));
  if (!outcome.isPaid) {
    yield* call(tellUnpaid, outcome, screen);
    return;
  }
  if (answer.isFirstLoan) {
    reportFirstLoan(loanUuid);
  }
  if (addBillerToRemind) {
    yield* call(keepBiller, payment);
  }
  yield* call(refreshCredit);
  yield* call(showSuccess, answer);
}

/** One payment from the press of the button to its outcome. While it runs, another can't begin. */
function* confirmLoan({payload}: ReturnType<typeof actions.confirmBillPayLoan>) {
  const payment = yield* select(getBillPayment);
  const loanUuid = payment.createBillPayLoanResponse?.loanInfo.loanUuid;
  if (!loanUuid) {
    return;
  }
  const screen = getCurrentScreen();
  yield* withBusyMark(
    () => duringSession(() => payBill({...payment, loanUuid}, payload, screen)),
    error => tellFailure(error, payment.categoryName, screen),
  );
}

export function* confirmationSaga() {
  yield* takeLeading(actions.confirmBillPayLoan, confirmLoan);
}
