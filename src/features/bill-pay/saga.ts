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
import {clearErrorMessage} from '#/session/signed-out/actions';
import * as actions from './actions';
import {confirmationSaga} from './confirmationSaga';
import {loadingFlag, showMessage, untilBillLeft} from './paymentSteps';
import {payWithPin} from './pinPayment';
import {getBillPayment, getPayee} from './selectors';

/**
 * Runs a step before the confirmation. The step is cancelled if the user leaves the bill or changes its
 * terms.
 */
function* runStep(work: () => Generator, onError: (error: unknown) => Generator = showMessage) {
  yield* put(clearErrorMessage());
  yield* withLoadingFlag(loadingFlag, () => race([call(work), call(untilBillLeft)]), onError);
}

function* createBill({payload}: ReturnType<typeof actions.createBill>) {
  yield* runStep(function* () {
    const bill = yield* requireResponse(api.createBill, {uuid: randomUuid(), ...payload});
    yield* put(actions.gotCreateBillResponse(bill));
  });
}

function* getPaymentOptions({
  payload: {billUuid, amount, quantity},
}: ReturnType<typeof actions.getPaymentOptionsResponse>) {
  yield* put(actions.updateCreateBillPayLoanResponse(null));
  yield* put(actions.updateBillPaymentOptions(null));
  yield* runStep(function* () {
    const options = yield* requireResponse(api.getBillPaymentOptions, billUuid, amount, quantity);
    yield* put(actions.updateBillPaymentOptions(options));
  });
}

/**
 * Clears the chosen plan, because an earlier payment to the same account is unconfirmed. The form resets its
 * choice whenever it gets new options, so a copy is enough.
 */
function* clearPlan() {
  const {billPaymentOptions} = yield* select(getBillPayment);
  yield* put(actions.updateBillPaymentOptions(billPaymentOptions && {...billPaymentOptions}));
}

function* draftLoan(request: ReturnType<typeof actions.createBillPayLoanResponse>['payload']) {
  const deviceStateRequest = yield* select(getDeviceState);
  const payee = getPayee(yield* select(getBillPayment));
  const offer = yield* requestLoanOffer(payee, api.createBillPayLoan, {
    ...request,
    deviceStateRequest,
  });
  if (offer) {
    yield* put(actions.updateCreateBillPayLoanResponse(offer));
  } else {
    yield* call(clearPlan);
  }
}

function* createLoan({payload}: ReturnType<typeof actions.createBillPayLoanResponse>) {
  const form = getCurrentScreen();
  yield* put(actions.updateCreateBillPayLoanResponse(null));
  yield* put(actions.updateCreateBillPayLoanRequest(payload));
  // Another amount has different plans, so stop if the user chooses one.
  const draft = () => race([call(draftLoan, payload), take(actions.getPaymentOptionsResponse)]);
  // An error can open another screen, for example to enter a code. If the user has left the form, show a
  // retry there instead.
  yield* runStep(draft, error =>
    isInFront(form)
      ? handleLoanOfferError(error, showMessage)
      : put(actions.updateErrorMessage({...readFailure(error), canRetry: true})),
  );
}

/** If the request fails, the user isn't offered to save the biller. */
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

/** The bill is paid in any case, so errors aren't shown. */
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
