import type {PayloadAction} from '@reduxjs/toolkit';
import {apiSaga, requireAnswer, requireMembers} from '#/api/requests';
import type {PaymentOption} from '#/api/types/loanOffer';
import * as api from '#/api/useEverywhere';
import {all, call, put, select, takeLatest, takeLeading} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {showSuccessToast} from '#/core/toasts';
import {refreshLoans} from '#/credit/refreshCredit';
import {translate} from '#/localisation/i18n';
import * as actions from './actions';
import {
  fetchRecentStatements,
  fetchTransactionsOverview,
  fetchUseEverywhereDetails,
} from './dataSaga';
import {carryOut, financeStep, unlessLeft} from './requests';
import {returnToCards} from './returnToCards';

const getUseEverywhere = ({useEverywhere}: RootState) => useEverywhere;
const getBatch = ({useEverywhere}: RootState) => useEverywhere.batchFinancingState;

/** The financed amount is now owed in instalments instead of on the card. */
function* refreshAfterLoan() {
  yield* call(refreshLoans);
  yield* all([
    call(fetchTransactionsOverview),
    call(fetchRecentStatements),
    call(fetchUseEverywhereDetails),
  ]);
}

// One purchase: each step opens the next screen.

function* fetchPaymentOptions({payload: transactionUuid}: PayloadAction<string>) {
  yield* call(carryOut, function* () {
    const answer = yield* unlessLeft(() => requireAnswer(api.getUEPaymentOptions, transactionUuid));
    if (answer) {
      requireMembers(answer, 'checkoutToken', 'paymentOptions');
      yield* put(actions.setErrorMessage(''));
      yield* put(actions.setPaymentOptionsResponse(answer));
      navigate({routeName: 'UseEverywherePlanSection'});
    }
  });
}

function* fetchCreateLoan({payload: plan}: PayloadAction<PaymentOption>) {
  yield* call(financeStep, function* () {
    const {paymentOptionsResponse} = yield* select(getUseEverywhere);
    if (!paymentOptionsResponse) {
      throw new InvalidApplicationStateError('No plans offered');
    }
    const {checkoutToken} = paymentOptionsResponse;
    const answer = yield* unlessLeft(() =>
      requireAnswer(api.useEverywhereCreateLoan, {repaymentOptionUuid: plan.uuid, checkoutToken}),
    );
    if (answer) {
      requireMembers(answer, 'loanInfo');
      yield* put(actions.setSelectedPaymentOption(plan));
      yield* put(actions.setCreateLoanResponse(answer));
      navigate({routeName: 'UseEverywhereLoanConfirmation'});
    }
  });
}

function* fetchConfirmLoan() {
  yield* call(financeStep, function* () {
    const {createLoanResponse} = yield* select(getUseEverywhere);
    if (!createLoanResponse) {
      throw new InvalidApplicationStateError('No loan to confirm');
    }
    yield* apiSaga(api.useEverywhereConfirmLoan, createLoanResponse.loanInfo.loanUuid);
    yield* call(refreshAfterLoan);
    yield* call(returnToCards);
    showSuccessToast({title: translate('use_everywhere_financed')});
  });
}

// Several purchases of a statement: all steps but the last stay on one screen.

function* fetchBatchFinancing({payload: statementUuid}: PayloadAction<string>) {
  yield* call(carryOut, function* () {
    const answer = yield* unlessLeft(() =>
      requireAnswer(api.getFinanceStatementDetails, statementUuid),
    );
    if (answer) {
      yield* put(actions.setErrorMessage(''));
      yield* put(actions.setBatchFinancingDetails(requireMembers(answer, 'transactions')));
      navigate({routeName: 'UseEverywhereBatchFinancingSelection'});
    }
  });
}

function* fetchBatchFinancingPaymentOptions() {
  yield* call(carryOut, function* () {
    const selected = (yield* select(getBatch))?.selectedTransactions ?? [];
    const answer = yield* requireAnswer(
      api.getBatchPaymentOptions,
      selected.map(({uuid}) => uuid),
    );
    requireMembers(answer, 'checkoutToken', 'paymentOptions');
    // Plans for a previous selection are useless.
    if ((yield* select(getBatch))?.selectedTransactions === selected) {
      yield* put(actions.setBatchPaymentOptions(answer));
    }
  });
}

function* fetchCreateBatchLoan({payload: {uuid}}: PayloadAction<PaymentOption>) {
  yield* call(financeStep, function* () {
    const offer = (yield* select(getBatch))?.paymentOptions;
    if (!offer) {
      throw new InvalidApplicationStateError('No plans offered');
    }
    const {checkoutToken} = offer;
    const request = {repaymentOptionUuid: uuid, checkoutToken};
    const answer = yield* requireAnswer(api.useEverywhereCreateBatchLoan, request);
    requireMembers(answer, 'batchTransactionUuid', 'loanInfo');
    if ((yield* select(getBatch))?.paymentOptions === offer) {
      yield* put(actions.setCreateBatchLoanResponse({...answer, repaymentOptionUuid: uuid}));
    }
  });
}

function* fetchConfirmBatchLoan() {
  yield* call(financeStep, function* () {
    const loan = (yield* select(getBatch))?.createLoanDetails;
    if (!loan) {
      throw new InvalidApplicationStateError('No loan to confirm');
    }
    const answer = yield* requireAnswer(
      api.useEverywhereConfirmBatchLoan,
      loan.batchTransactionUuid,
    );
    yield* put(actions.setConfirmBatchLoanResponse(answer));
    yield* call(refreshAfterLoan);
    yield* call(returnToCards);
    navigate({routeName: 'UseEverywhereBatchLoanConfirmation'});
  });
}

export function* financingSaga() {
  yield* all([
    takeLatest(actions.getPaymentOptions, fetchPaymentOptions),
    takeLeading(actions.createLoan, fetchCreateLoan),
    takeLeading(actions.confirmLoan, fetchConfirmLoan),
    takeLatest(actions.goToBatchFinancing, fetchBatchFinancing),
    takeLatest(actions.getBatchFinancingOptions, fetchBatchFinancingPaymentOptions),
    takeLeading(actions.createBatchLoan, fetchCreateBatchLoan),
    takeLeading(actions.confirmBatchLoan, fetchConfirmBatchLoan),
  ]);
}
