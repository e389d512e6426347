import * as api from '#/api/billPay';
import {GenericError, NoResponseError} from '#/api/errors';
import {requireResponse} from '#/api/requests';
import type {BillPayLoanConfirmation} from '#/api/types/billPay';
import type {PaymentCard, ThreeDSecureDetails} from '#/api/types/payments';
import {recordsChanged} from '#/core/cachedRecords';
import {call, put, type SagaGenerator, select, takeLeading} from '#/core/effects';
import {closeForm, getCurrentScreen, isInFront} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {storeReference} from '#/core/storeReference';
import {showSuccessToast} from '#/core/toasts';
import {resetThreeDSecureDetails, threeDSecureBillPaySuccess} from '#/credit/actions';
import {handleLoanConfirmationError} from '#/credit/handleLoanOfferError';
import {openSuccessScreen} from '#/credit/openSuccessScreen';
import {confirmLoan} from '#/credit/pending-operations/loans';
import type {SavePayment} from '#/credit/pending-operations/operations';
import {describeOperation} from '#/credit/pending-operations/statusAlerts';
import {getRepayment} from '#/credit/selectors';
import {translate} from '#/localisation/i18n';
import {formatAmount} from '#/localisation/money';
import {carryOut} from '#/session/carryOut';
import {updateDeviceLocation} from '#/session/device-state/actions';
import {getHomeScreenSections} from '#/session/featureActions';
import * as actions from './actions';
import {confirmWithBank} from './confirmWithBank';
import {describePurchase} from './payment/attributionEvents';
import {loadingFlag, showMessage, untilBillLeft} from './paymentSteps';
import type {BillPaymentState} from './reducer';
import {getBillPayment, getCurrentPayeeKey} from './selectors';

type Confirmation = ReturnType<typeof actions.confirmBillPayLoan>['payload'];

/** The state of a payment when the user confirmed it. */
interface ConfirmedPayment extends BillPaymentState {
  loanUuid: string;
  /** The debit card that is charged, if the plan requires one. */
  card: PaymentCard | null;
  /** Whether the payment's form is still the current screen. */
  isFormInFront: () => boolean;
  closeForm: () => void;
}

function* saveBiller(payment: ConfirmedPayment) {
  const {accountNumber, inputType, loanUuid, productUuid} = payment;
  if (inputType) {
    yield* put(actions.startAddBillerToRemind({productUuid, accountNumber, inputType, loanUuid}));
  }
}

function* showSuccess(
  response: BillPayLoanConfirmation,
  {inputType, selectedBillProduct}: ConfirmedPayment,
) {
  const {amount, beneficiaryAccountId, firstDueDate, installments} = response;
  const {confirmationMessage, confirmationReference} = response;
  if (response.threeDSecureDetails) {
    yield* put(threeDSecureBillPaySuccess({confirmationMessage, confirmationReference}));
    return;
  }
  yield* openSuccessScreen('SuccessBillPayLoan', {
    amount,
    beneficiaryAccountId,
    biller: selectedBillProduct?.title,
    confirmationMessage,
    confirmationReference: confirmationReference?.reference,
    firstDueDate,
    inputType,
    installments,
  });
}

/**
 * Lets the user confirm a card payment with their bank. Throws if the payment fails or its outcome is
 * unknown.
 */
function* payByCard(
  details: ThreeDSecureDetails,
  payment: ConfirmedPayment,
  savePayment: SavePayment,
) {
  yield* savePayment({clientSecret: details.paymentIntentClientSecret});
  const {isPaid, message} = yield* call(confirmWithBank, details, payment);
  if (!isPaid) {
    yield* put(resetThreeDSecureDetails());
    throw isPaid === undefined ? new NoResponseError() : new GenericError(undefined, {message});
  }
}

function* sendConfirmation(
  payment: ConfirmedPayment,
  savePayment: SavePayment,
): SagaGenerator<BillPayLoanConfirmation> {
  const request = {loanUuid: payment.loanUuid, cardUuid: payment.card?.uuid};
  const response = yield* requireResponse(api.confirmBillPayLoan, request);
  if (response.threeDSecureDetails) {
    yield* call(payByCard, response.threeDSecureDetails, payment, savePayment);
  }
  return response;
}

/**
 * Describes the loan as a pending operation. The title includes the account number, because the user may pay
 * several accounts with the same biller.
 */
function describeLoan(payment: ConfirmedPayment) {
  const {accountNumber, card, categoryName, createBillPayLoanRequest: request} = payment;
  const biller = payment.selectedBillProduct?.title ?? categoryName;
  return {
    id: payment.loanUuid,
    subject: getCurrentPayeeKey(payment),
    title: [biller, accountNumber].filter(Boolean).join(', '),
    amount: request ? formatAmount(request.amount.amountE5 * request.quantity) : undefined,
    purchaseEvent: request ? describePurchase(request) : undefined,
    cardUuid: card?.uuid,
    closeForm: payment.closeForm,
  };
}

const getDraftUuid = ({billPayment}: RootState) =>
  billPayment.createBillPayLoanResponse?.loanInfo.loanUuid;

function* payBill(payment: ConfirmedPayment, {addBillerToRemind}: Confirmation) {
  yield* put(updateDeviceLocation());
  const loan = describeLoan(payment);
  const response = yield* confirmLoan(loan, savePayment => sendConfirmation(payment, savePayment));
  yield* put(getHomeScreenSections(1));
  // Save the biller even if the payment is unconfirmed. The bill-pay hub then shows whether the bill is paid.
  if (addBillerToRemind) {
    yield* call(saveBiller, payment);
  }
  if (response) {
    if (payment.isFormInFront()) {
      yield* call(showSuccess, response, payment);
    } else {
      showSuccessToast({title: translate('loan_success_title'), text: describeOperation(loan)});
      payment.closeForm();
    }
  }
}

/**
 * Pays a bill. Further presses of the button are ignored until the payment ends or the user leaves the bill.
 */
function* startPayment({payload}: ReturnType<typeof actions.confirmBillPayLoan>) {
  const draft = yield* select(getBillPayment);
  const loanUuid = yield* select(getDraftUuid);
  if (!loanUuid) {
    return;
  }
  const form = getCurrentScreen();
  const {selectedDebitCard} = yield* select(getRepayment);
  // Copy the payment, because the form may show another bill before this one is paid.
  const payment: ConfirmedPayment = {
    ...draft,
    loanUuid,
    card: payload.requiresDebitCard ? selectedDebitCard : null,
    isFormInFront: () => isInFront(form) && getDraftUuid(storeReference.getState()) === loanUuid,
    closeForm() {
      if (getCurrentPayeeKey(storeReference.getState().billPayment) === getCurrentPayeeKey(draft)) {
        // The user may have opened another form for the same bill.
        const current = getCurrentScreen();
        closeForm(current?.name === form?.name ? current : form);
      }
    },
  };
  yield* put(actions.clearErrorMessage());
  const options = {
    loadingFlag,
    isThere: payment.isFormInFront,
    onFailure: (failure: unknown) =>
      handleLoanConfirmationError(failure, payment.categoryName, showMessage),
    hasLeft: untilBillLeft,
  };
  yield* carryOut(options, function* () {
    try {
      yield* payBill(payment, payload);
    } catch (error) {
      // The payment may have been rejected because the bill is already paid, so refetch the bills.
      yield* put(recordsChanged(['bills']));
      throw error;
    }
  });
}

export function* confirmationSaga() {
  yield* takeLeading(actions.confirmBillPayLoan, startPayment);
}
