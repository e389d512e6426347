import type {PayloadAction} from '@reduxjs/toolkit';
import {isRefusal} from '#/api/errors';
import {apiSaga, requireResponse} from '#/api/requests';
import type {ApiResponse} from '#/api/response';
import type {PaymentOption} from '#/api/types/loanOffer';
import * as api from '#/api/useEverywhere';
import {recordsChanged} from '#/core/cachedRecords';
import {
  all,
  call,
  put,
  type SagaGenerator,
  select,
  takeLatest,
  takeLatestDistinct,
  takeLeading,
} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {navigate, type Screen} from '#/core/navigation';
import {showSuccessToast} from '#/core/toasts';
import {unlessLeft, untilScreenLeft} from '#/core/untilScreenLeft';
import {canStartOperation} from '#/credit/pending-operations/canStartOperation';
import type {PendingOperation} from '#/credit/pending-operations/operations';
import {type OperationOutcome, runOperation} from '#/credit/pending-operations/runOperation';
import {watchUnconfirmed} from '#/credit/pending-operations/watchUnconfirmed';
import {refreshCredit} from '#/credit/refreshCredit';
import {translate} from '#/localisation/i18n';
import {formatAmount, PriceFormatter} from '#/localisation/money';
import * as actions from './actions';
import {fetchRecentStatements, fetchTransactionsOverview} from './dataSaga';
import {getTotal} from './financing/getTotal';
import {purchaseLoans} from './financing/purchaseLoans';
import {runUserRequest} from './requests';
import {returnToCards} from './returnToCards';
import {getBatch, getUseEverywhere} from './selectors';

/**
 * Identifies a loan for several purchases. A loan for one purchase is identified by the uuid of the purchase.
 */
const SEVERAL_PURCHASES = 'purchases';

/**
 * Sends a request. If the back end rejects it, refetches the purchases, because one of them may already be
 * paid or financed.
 */
function* refetchIfRejected<Response>(
  send: () => SagaGenerator<Response>,
): SagaGenerator<Response> {
  try {
    return (yield* call(send)) as Response;
  } catch (error) {
    if (isRefusal(error)) {
      yield* put(recordsChanged(['purchases', 'statements']));
    }
    throw error;
  }
}

/**
 * Requests plans or a loan for purchases. Returns undefined if the user has left the screen, or if an earlier
 * loan for the same purchases prevents a new one.
 */
const requireOffer = <Request, Response>(
  purchases: string[],
  operation: (request: Request) => Promise<ApiResponse<Response>>,
  request: Request,
): SagaGenerator<NonNullable<Response> | undefined> =>
  unlessLeft(function* () {
    for (const subject of [SEVERAL_PURCHASES, ...purchases]) {
      if (!(yield* call(canStartOperation, purchaseLoans, subject))) {
        return undefined;
      }
    }
    return yield* refetchIfRejected(() => requireResponse(operation, request));
  });

/** Confirms a loan for purchases. */
function* confirmPurchaseLoan<Response>(
  request: Pick<PendingOperation, 'title' | 'amount' | 'data'>,
  purchases: [string, ...string[]],
  send: () => SagaGenerator<Response>,
): SagaGenerator<OperationOutcome<Response>> {
  const [id] = purchases;
  const subject = purchases.length > 1 ? SEVERAL_PURCHASES : id;
  const outcome = yield* refetchIfRejected(() =>
    runOperation(purchaseLoans, {...request, id, subject}, send),
  );
  yield* call(refreshCredit);
  // Let the refetches start, so that a caller that waits for the purchases shares their request.
  yield* call(async () => {});
  return outcome;
}

/**
 * Returns a saga that confirms a loan. If the user leaves the screen, the request continues in the
 * background, and an alert shows any error.
 */
const createConfirmationWorker =
  (confirm: (form: Screen) => Generator) => (request: {type: string}) =>
    runUserRequest(request, confirm, actions.setErrorMessage, untilScreenLeft);

// Financing one purchase: each step opens the next screen.

function* fetchPaymentOptions(request: PayloadAction<string>) {
  const transactionUuid = request.payload;
  yield* runUserRequest(request, function* () {
    const response = yield* requireOffer(
      [transactionUuid],
      api.getUEPaymentOptions,
      transactionUuid,
    );
    if (response) {
      yield* put(actions.setPaymentOptionsResponse({...response, transactionUuid}));
      navigate({routeName: 'UseEverywherePlanSection'});
    }
  });
}

function* fetchCreateLoan(request: PayloadAction<PaymentOption>) {
  const plan = request.payload;
  const work = function* () {
    const {paymentOptionsResponse} = yield* select(getUseEverywhere);
    if (!paymentOptionsResponse) {
      throw new InvalidApplicationStateError('No plans offered');
    }
    const {checkoutToken, transactionUuid} = paymentOptionsResponse;
    const response = yield* requireOffer([transactionUuid], api.useEverywhereCreateLoan, {
      repaymentOptionUuid: plan.uuid,
      checkoutToken,
    });
    if (response) {
      yield* put(actions.setSelectedPaymentOption(plan));
      yield* put(actions.setCreateLoanResponse(response));
      navigate({routeName: 'UseEverywhereLoanConfirmation'});
    }
  };
  yield* runUserRequest(request, work, actions.setErrorMessage);
}

function* confirmLoan(form: Screen) {
  const {createLoanResponse: loan, paymentOptionsResponse: offer} = yield* select(getUseEverywhere);
  if (!loan || !offer) {
    throw new InvalidApplicationStateError('No loan to confirm');
  }
  const amount = offer.orderAmount ? PriceFormatter.format(offer.orderAmount) : undefined;
  const {hasSucceeded} = yield* confirmPurchaseLoan(
    {
      title: translate('use_everywhere_plan_selection_header'),
      amount,
      data: {loanUuid: loan.loanInfo.loanUuid},
    },
    [offer.transactionUuid],
    () => apiSaga(api.useEverywhereConfirmLoan, loan.loanInfo.loanUuid),
  );
  if (!hasSucceeded) {
    return;
  }
  yield* fetchTransactionsOverview(actions.getTransactionsOverview());
  if (!returnToCards(form)) {
    showSuccessToast({title: translate('use_everywhere_financed'), text: amount});
  }
}

const fetchConfirmLoan = createConfirmationWorker(confirmLoan);

// Financing several purchases of a statement: all steps except the last one stay on the same screen.

function* fetchBatchFinancing(request: PayloadAction<string>) {
  yield* runUserRequest(request, function* () {
    const response = yield* requireOffer([], api.getFinanceStatementDetails, request.payload);
    if (response) {
      yield* put(actions.setBatchFinancingDetails(response));
      navigate({routeName: 'UseEverywhereBatchFinancingSelection'});
    }
  });
}

function* fetchBatchFinancingPaymentOptions(request: {type: string}) {
  yield* runUserRequest(request, function* () {
    const selected = (yield* select(getBatch))?.selectedTransactions ?? [];
    const uuids = selected.map(({uuid}) => uuid);
    const response = yield* unlessLeft(() =>
      refetchIfRejected(() => requireResponse(api.getBatchPaymentOptions, uuids)),
    );
    // Ignore the plans if the user has changed the selection meanwhile.
    if (response && (yield* select(getBatch))?.selectedTransactions === selected) {
      yield* put(actions.setBatchPaymentOptions(response));
    }
  });
}

function* fetchCreateBatchLoan(request: PayloadAction<PaymentOption>) {
  const {uuid} = request.payload;
  const work = function* () {
    const {paymentOptions: offer, selectedTransactions = []} = (yield* select(getBatch)) ?? {};
    if (!offer) {
      throw new InvalidApplicationStateError('No plans offered');
    }
    const {checkoutToken} = offer;
    const purchases = selectedTransactions.map(selected => selected.uuid);
    const response = yield* requireOffer(purchases, api.useEverywhereCreateBatchLoan, {
      repaymentOptionUuid: uuid,
      checkoutToken,
    });
    if (response && (yield* select(getBatch))?.paymentOptions === offer) {
      yield* put(actions.setCreateBatchLoanResponse({...response, repaymentOptionUuid: uuid}));
    }
  };
  yield* runUserRequest(request, work, actions.setErrorMessage);
}

function* confirmBatchLoan(form: Screen) {
  const {createLoanDetails: loan, selectedTransactions = []} = (yield* select(getBatch)) ?? {};
  const [first, ...others] = selectedTransactions.map(({uuid}) => uuid);
  if (!loan || !first) {
    throw new InvalidApplicationStateError('No loan to confirm');
  }
  const amount = formatAmount(getTotal(selectedTransactions));
  const {hasSucceeded, response} = yield* confirmPurchaseLoan(
    {
      title: translate('use_everywhere_batch_financing_selection'),
      amount,
      data: {loanUuid: loan.batchTransactionUuid},
    },
    [first, ...others],
    () => requireResponse(api.useEverywhereConfirmBatchLoan, loan.batchTransactionUuid),
  );
  if (!hasSucceeded) {
    return;
  }
  if (response) {
    yield* put(actions.setConfirmBatchLoanResponse(response));
  }
  yield* fetchRecentStatements(actions.getRecentStatements());
  const hasReturned = returnToCards(
    form,
    response && {routeName: 'UseEverywhereBatchLoanConfirmation'},
  );
  if (!hasReturned || !response) {
    showSuccessToast({title: translate('use_everywhere_batch_success'), text: amount});
  }
}

const fetchConfirmBatchLoan = createConfirmationWorker(confirmBatchLoan);

export function* financingSaga() {
  yield* all([
    call(watchUnconfirmed, purchaseLoans),
    takeLatestDistinct(actions.getPaymentOptions, fetchPaymentOptions),
    takeLeading(actions.createLoan, fetchCreateLoan),
    takeLeading(actions.confirmLoan, fetchConfirmLoan),
    takeLatestDistinct(actions.goToBatchFinancing, fetchBatchFinancing),
    takeLatest(actions.getBatchFinancingOptions, fetchBatchFinancingPaymentOptions),
    takeLeading(actions.createBatchLoan, fetchCreateBatchLoan),
    takeLeading(actions.confirmBatchLoan, fetchConfirmBatchLoan),
  ]);
}
