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
import type {PendingOperation} from '#/credit/pending-operations/actions';
import {
  canStartOperation,
  type OperationOutcome,
  runOperation,
  watchUnconfirmed,
} from '#/credit/pending-operations/runOperation';
import {describeDebt} from '#/credit/readDebt';
import {refreshCredit} from '#/credit/refreshCredit';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {PriceFormatter, showAmount} from '#/localisation/money';
import * as actions from './actions';
import {getTotal} from './financing/getTotal';
import {purchaseLoans} from './financing/purchaseLoans';
import {runUserRequest} from './requests';
import {returnToCards} from './returnToCards';
import {getBatch, getUseEverywhere} from './selectors';

/** The subject of a loan for several purchases. That of a single one is the purchase. */
const SEVERAL = 'purchases';

/** Purchases that are refused a plan aren't what the lists say: they may be paid, or have one. */
function* heedRefusal<Answer>(ask: () => SagaGenerator<Answer>): SagaGenerator<Answer> {
  try {
    return (yield* call(ask)) as Answer;
  } catch (error) {
    if (isRefusal(error)) {
      yield* put(recordsChanged(['purchases', 'statements']));
    }
    throw error;
  }
}

/**
 * Gives nothing to who has left, nor while an earlier loan is in doubt that may be for the same purchases:
 * the person hears of that one, or goes on with it.
 */
const requireOffer = <Request, Answer>(
  purchases: string[],
  operation: (request: Request) => Promise<ApiResponse<Answer>>,
  request: Request,
): SagaGenerator<NonNullable<Answer> | undefined> =>
  unlessLeft(function* () {
    for (const subject of [SEVERAL, ...purchases]) {
      if (!(yield* call(canStartOperation, purchaseLoans, subject))) {
        return undefined;
      }
    }
    return yield* heedRefusal(() => requireResponse(operation, request));
  });

/** What was bought is now owed in instalments, instead of on the card. */
function* confirm<Answer>(
  request: Pick<PendingOperation, 'title' | 'amount'>,
  purchases: [string, ...string[]],
  ask: () => SagaGenerator<Answer>,
): SagaGenerator<OperationOutcome<Answer>> {
  const [id] = purchases;
  const subject = purchases.length > 1 ? SEVERAL : id;
  const outcome = yield* heedRefusal(() =>
    runOperation(purchaseLoans, {...request, id, subject}, ask),
  );
  if (outcome.hasSucceeded) {
    yield* put(actions.addFinancedPurchases(purchases));
  }
  yield* call(refreshCredit);
  return outcome;
}

/** Who leaves the screen where they sign a loan can sign the next one, and hears if this one fails. */
const whileThere =
  (about: TranslationKey, sign: (form: Screen) => Generator) => (request: {type: string}) =>
    runUserRequest(request, sign, actions.setErrorMessage, translate(about), untilScreenLeft);

// One purchase: each step opens the next screen.

function* fetchPaymentOptions(request: PayloadAction<string>) {
  const transactionUuid = request.payload;
  yield* runUserRequest(request, function* () {
    const answer = yield* requireOffer([transactionUuid], api.getUEPaymentOptions, transactionUuid);
    if (answer) {
      yield* put(actions.setPaymentOptionsResponse({...answer, transactionUuid}));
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
    const answer = yield* requireOffer([transactionUuid], api.useEverywhereCreateLoan, {
      repaymentOptionUuid: plan.uuid,
      checkoutToken,
    });
    if (answer) {
      yield* put(actions.setSelectedPaymentOption(plan));
      yield* put(actions.setCreateLoanResponse(answer));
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
  const {hasSucceeded} = yield* confirm(
    {
      title: translate('use_everywhere_plan_selection_header'),
      amount: offer.orderAmount ? PriceFormatter.format(offer.orderAmount) : undefined,
    },
    [offer.transactionUuid],
    () => apiSaga(api.useEverywhereConfirmLoan, loan.loanInfo.loanUuid),
  );
  if (hasSucceeded) {
    returnToCards(form);
    showSuccessToast({
      title: translate('use_everywhere_financed'),
      text: describeDebt(loan.loanInfo),
    });
  }
}

const fetchConfirmLoan = whileThere('use_everywhere_plan_selection_header', confirmLoan);

// Several purchases of a statement: all steps but the last stay on one screen.

function* fetchBatchFinancing(request: PayloadAction<string>) {
  yield* runUserRequest(request, function* () {
    const answer = yield* requireOffer([], api.getFinanceStatementDetails, request.payload);
    if (answer) {
      yield* put(actions.setBatchFinancingDetails(answer));
      navigate({routeName: 'UseEverywhereBatchFinancingSelection'});
    }
  });
}

function* fetchBatchFinancingPaymentOptions(request: {type: string}) {
  yield* runUserRequest(request, function* () {
    const selected = (yield* select(getBatch))?.selectedTransactions ?? [];
    const uuids = selected.map(({uuid}) => uuid);
    const answer = yield* unlessLeft(() =>
      heedRefusal(() => requireResponse(api.getBatchPaymentOptions, uuids)),
    );
    // Plans for a previous selection are useless.
    if (answer && (yield* select(getBatch))?.selectedTransactions === selected) {
      yield* put(actions.setBatchPaymentOptions(answer));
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
    const answer = yield* requireOffer(purchases, api.useEverywhereCreateBatchLoan, {
      repaymentOptionUuid: uuid,
      checkoutToken,
    });
    if (answer && (yield* select(getBatch))?.paymentOptions === offer) {
      yield* put(actions.setCreateBatchLoanResponse({...answer, repaymentOptionUuid: uuid}));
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
  const {hasSucceeded, response} = yield* confirm(
    {
      title: translate('use_everywhere_batch_financing_selection'),
      amount: showAmount(getTotal(selectedTransactions)),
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
  const hasReturned = returnToCards(
    form,
    response && {routeName: 'UseEverywhereBatchLoanConfirmation'},
  );
  if (!hasReturned || !response) {
    showSuccessToast({title: translate('use_everywhere_batch_success')});
  }
}

const fetchConfirmBatchLoan = whileThere(
  'use_everywhere_batch_financing_selection',
  confirmBatchLoan,
);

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
