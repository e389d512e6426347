import * as api from '#/api/billPay';
import {apiSaga, readFailure, reportUnlessApiError, requireResponse} from '#/api/requests';
import {invalidateAfter} from '#/core/cachedRecords';
import {
  all,
  call,
  fork,
  put,
  race,
  select,
  take,
  takeEvery,
  takeLatest,
  takeLatestDistinct,
  takeLeading,
} from '#/core/effects';
import {getCurrentScreen, isInFront} from '#/core/navigation';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {handleLoanOfferError} from '#/credit/handleLoanOfferError';
import {requestLoanOffer} from '#/credit/pending-operations/loans';
import {getDeviceState} from '#/features/onboarding/selectors';
import {randomUuid} from '#/platform/randomUuid';
import * as actions from './actions';
import {confirmationSaga} from './confirmationSaga';
import {loadingFlag, showMessage, untilBillLeft} from './paymentSteps';
import {payWithPin} from './pinPayment';
import {getBillPayment, getCurrentPayeeKey} from './selectors';

/** Runs a request that prepares the payment. Cancels it if the user leaves the bill or changes the terms. */
function* preparePayment(
  work: () => Generator,
  onError: (error: unknown) => Generator = showMessage,
) {
  yield* put(actions.clearErrorMessage());
  yield* withLoadingFlag(loadingFlag, () => race([call(work), call(untilBillLeft)]), onError);
}

function* createBill({payload}: ReturnType<typeof actions.createBill>) {
  yield* preparePayment(function* () {
    const bill = yield* requireResponse(api.createBill, {uuid: randomUuid(), ...payload});
    yield* put(actions.gotCreateBillResponse(bill));
  });
}

function* getPaymentOptions({
  payload: {billUuid, amount, quantity},
}: ReturnType<typeof actions.getPaymentOptionsResponse>) {
  yield* put(actions.updateCreateBillPayLoanResponse(null));
  yield* put(actions.updateBillPaymentOptions(null));
  yield* preparePayment(function* () {
    const options = yield* requireResponse(api.getBillPaymentOptions, billUuid, amount, quantity);
    yield* put(actions.updateBillPaymentOptions(options));
  });
}

/**
 * Deselects the plan in the form. The form clears its selection whenever `billPaymentOptions` is a new
 * object, so a copy of the same options is enough.
 */
function* clearPlan() {
  const {billPaymentOptions} = yield* select(getBillPayment);
  yield* put(actions.updateBillPaymentOptions(billPaymentOptions && {...billPaymentOptions}));
}

function* draftLoan(request: ReturnType<typeof actions.createBillPayLoanResponse>['payload']) {
  const deviceStateRequest = yield* select(getDeviceState);
  const payee = getCurrentPayeeKey(yield* select(getBillPayment));
  const offer = yield* requestLoanOffer(payee, api.createBillPayLoan, {
    ...request,
    deviceStateRequest,
  });
  if (offer) {
    yield* put(actions.updateCreateBillPayLoanResponse(offer));
  } else {
    // An earlier payment to the same account prevents this one.
    yield* call(clearPlan);
  }
}

/**
 * Shows why the loan wasn't drafted. If another screen opens instead, for example to enter a code, the user
 * chooses the plan again afterwards.
 */
function* handleDraftError(error: unknown) {
  yield* handleLoanOfferError(error, showMessage);
  const {errorMessage} = yield* select(getBillPayment);
  if (!errorMessage.message) {
    yield* call(clearPlan);
  }
}

function* createLoan({payload}: ReturnType<typeof actions.createBillPayLoanResponse>) {
  const form = getCurrentScreen();
  yield* put(actions.updateCreateBillPayLoanResponse(null));
  yield* put(actions.updateCreateBillPayLoanRequest(payload));
  // If the user chooses another amount, cancel the request, because its plan was for the previous amount.
  const draft = () => race([call(draftLoan, payload), take(actions.getPaymentOptionsResponse)]);
  // If the user has left the form, don't call `handleDraftError`, because it may open another screen. Store the
  // error instead, so that the form offers a retry.
  yield* preparePayment(draft, error =>
    isInFront(form)
      ? handleDraftError(error)
      : put(actions.updateErrorMessage({...readFailure(error), canRetry: true})),
  );
}

/** Checks whether the bill-pay hub can save the biller. If the request fails, the form doesn't offer that. */
function* checkIfCanAddProductToBillPayHub({
  payload: {productUuid, inputType},
}: ReturnType<typeof actions.startCheckIfCanAddProductToBillPayHub>) {
  yield* put(actions.updateCanAddProductToBillPayHub(null));
  try {
    const {response} = yield* race({
      response: requireResponse(api.getAvailableBillPayHubBillers),
      hasLeft: call(untilBillLeft),
    });
    if (response) {
      const canAdd = response.billerProducts.some(
        ({uuid, supportedInputs}) =>
          uuid === productUuid && supportedInputs?.some(({type}) => type === inputType),
      );
      yield* put(actions.updateCanAddProductToBillPayHub(canAdd));
    }
  } catch (error) {
    reportUnlessApiError(error);
  }
}

/** Saves the biller in the bill-pay hub. Errors aren't shown, because they don't affect the payment. */
function* addBillerToRemind({
  payload: {productUuid, accountNumber, inputType, loanUuid},
}: ReturnType<typeof actions.startAddBillerToRemind>) {
  try {
    yield* invalidateAfter(['billers', 'bills'], () =>
      apiSaga(api.saveBillPayReminder, {
        billerProductUuid: productUuid,
        accountId: accountNumber,
        accountIdType: inputType,
        billPayFlowLoanUuid: loanUuid,
      }),
    );
  } catch (error) {
    reportUnlessApiError(error);
  }
}

/** All steps of paying a bill or a top-up, from the account number to the loan. */
export function* billPaymentSaga() {
  yield* fork(confirmationSaga);
  yield* all([
    takeLatestDistinct(actions.createBill, createBill),
    takeLatest(actions.getPaymentOptionsResponse, getPaymentOptions),
    takeLatest(actions.createBillPayLoanResponse, createLoan),
    takeLatest(actions.startCheckIfCanAddProductToBillPayHub, checkIfCanAddProductToBillPayHub),
    takeEvery(actions.startAddBillerToRemind, addBillerToRemind),
    takeLeading(actions.createBillPayment, payWithPin),
  ]);
}
