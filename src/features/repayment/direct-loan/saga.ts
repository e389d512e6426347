import * as api from '#/api/loans';
import {readFailure, requireResponse, storeResponse} from '#/api/requests';
import type {LoanConfirmation} from '#/api/types/loanOffer';
import {all, call, put, race, select, take, takeLatest, takeLeading} from '#/core/effects';
import {closeForm, isInFront, type Screen} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {showSuccessToast} from '#/core/toasts';
import {untilScreenClosed, untilScreenLeft} from '#/core/untilScreenLeft';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {handleLoanConfirmationError, handleLoanOfferError} from '#/credit/handleLoanOfferError';
import {openSuccessScreen} from '#/credit/openSuccessScreen';
import {confirmLoan, requestLoanOffer} from '#/credit/pending-operations/loans';
import {describeOperation} from '#/credit/pending-operations/statusAlerts';
import {getDeviceState} from '#/features/onboarding/selectors';
import {translate} from '#/localisation/i18n';
import {randomUuid} from '#/platform/randomUuid';
import {carryOut} from '#/session/carryOut';
import {updateDeviceLocation} from '#/session/device-state/actions';
import * as actions from './actions';
import {describePurchase} from './attributionEvents';
import {getDirectLoan} from './selectors';

/** Identifies all cash loans, so that the user can't start one while another is unconfirmed. */
const SUBJECT = 'cash';

const loadingFlag = [
  actions.startBlockingNetworkRequest,
  actions.finishBlockingNetworkRequest,
] as const;

function* showMessage(error: unknown) {
  yield* put(actions.setErrorMessage(readFailure(error)));
}

function* getDirectLoanOptions() {
  yield* put(actions.clearErrorMessage());
  const load = () => storeResponse(actions.setLoanOptions, api.getLoanOptions);
  yield* withLoadingFlag(loadingFlag, load, showMessage);
}

/** Requests a loan. Ignores the response if the user changes the terms or leaves the screen meanwhile. */
function* requestLoan() {
  yield* put(actions.setCreateLoanResponse(null));
  yield* put(actions.setLoanSession(randomUuid()));
  const {createLoanRequest} = yield* select(getDirectLoan);
  const deviceStateRequest = yield* select(getDeviceState);
  const {response} = yield* race({
    response: requestLoanOffer(SUBJECT, api.createDirectLoan, {
      ...createLoanRequest,
      deviceStateRequest,
    }),
    isOutdated: take([
      actions.getLoanOptions,
      actions.setLoanAmount,
      actions.setRepaymentOption,
      actions.setRecipient,
    ]),
    hasLeft: call(untilScreenLeft),
  });
  if (response) {
    yield* put(actions.setCreateLoanResponse(response));
  }
}

function* createLoan() {
  yield* put(actions.clearErrorMessage());
  yield* withLoadingFlag(loadingFlag, requestLoan, error =>
    handleLoanOfferError(error, showMessage),
  );
}

function* showSuccess(response: LoanConfirmation, recipientKey: string) {
  const {confirmationMessage, amount, installments, firstDueDate} = response;
  yield* openSuccessScreen('SuccessDirectLoan', {
    confirmationMessage,
    amount,
    installments,
    firstDueDate,
    recipientKey,
  });
}

function* confirmOffer(isCardNeeded: boolean, screen: Screen) {
  const {
    createLoanRequest,
    createLoanResponse: offer,
    selectedAmount,
  } = yield* select(getDirectLoan);
  const selectedCard = yield* select(({repayment}: RootState) => repayment.selectedDebitCard);
  if (!offer) {
    return;
  }
  yield* put(updateDeviceLocation());
  const cardUuid = isCardNeeded ? selectedCard?.uuid : undefined;
  const loan = {
    id: offer.loanInfo.loanUuid,
    subject: SUBJECT,
    title: translate('operation_to_account', {
      title: translate('payment_vezazorar'),
      lastDigits: createLoanRequest.recipientKey.slice(-4),
    }),
    amount: selectedAmount?.amount.display.displayValue,
    purchaseEvent: selectedAmount ? describePurchase(selectedAmount) : undefined,
    cardUuid,
    closeForm: () => closeForm(screen),
  };
  const response = yield* confirmLoan(loan, () =>
    requireResponse(api.confirmDirectLoan, offer, cardUuid),
  );
  if (!response) {
    return;
  }
  yield* put(actions.setConfirmLoanResponse(response));
  if (isInFront(screen)) {
    yield* call(showSuccess, response, createLoanRequest.recipientKey);
  } else {
    loan.closeForm();
    showSuccessToast({title: translate('loan_confirmation_text'), text: describeOperation(loan)});
  }
  yield* put(actions.setCreateLoanResponse(null));
}

/**
 * Confirms the loan. Further presses of the button are ignored until the request ends or the user closes the
 * form.
 */
function* confirm({payload: isCardNeeded}: ReturnType<typeof actions.getConfirmLoanResponse>) {
  const onFailure = (failure: unknown) =>
    handleLoanConfirmationError(failure, translate('payment_vezazorar'), showMessage);
  yield* put(actions.clearErrorMessage());
  yield* carryOut({loadingFlag, onFailure, hasLeft: untilScreenClosed}, screen =>
    confirmOffer(isCardNeeded, screen),
  );
}

/** Cash loans, which are sent to the user's bank account. */
export function* directLoanSaga() {
  yield* all([
    takeLatest(actions.getLoanOptions, getDirectLoanOptions),
    takeLeading(actions.getCreateLoanResponse, createLoan),
    takeLeading(actions.getConfirmLoanResponse, confirm),
  ]);
}
