import type {PayloadAction} from '@reduxjs/toolkit';
import {apiSaga, requireAnswer, requireMembers} from '#/api/requests';
import type {ApiResponse} from '#/api/response';
import type {CheckoutLoanRequest, PaymentOption} from '#/api/types/loanOffer';
import * as api from '#/api/useEverywhere';
import {all, call, put, type SagaGenerator, select, takeLatest, takeLeading} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {showSuccessToast} from '#/core/toasts';
import {describeDebt} from '#/credit/readDebt';
import {refreshCredit} from '#/credit/refreshCredit';
import type {Undertaking} from '#/credit/under-way/actions';
import {followDoubts, mayBegin, type Outcome, undertake} from '#/credit/under-way/undertake';
import {translate} from '#/localisation/i18n';
import {PriceFormatter, showAmount} from '#/localisation/money';
import * as actions from './actions';
import {getTotal} from './financing/getTotal';
import {purchaseLoans} from './financing/purchaseLoans';
import {carryOut, financeStep, unlessLeft} from './requests';
import {returnToCards} from './returnToCards';

const getUseEverywhere = ({useEverywhere}: RootState) => useEverywhere;
const getBatch = ({useEverywhere}: RootState) => useEverywhere.batchFinancingState;

/** While one is in doubt, there is no other: it might be for the same purchases. */
const SUBJECT = 'purchases';

/** Gives nothing while an earlier loan is in doubt. */
function* drawUp<Answer>(
  operation: (request: CheckoutLoanRequest) => Promise<ApiResponse<Answer>>,
  request: CheckoutLoanRequest,
): SagaGenerator<NonNullable<Answer> | undefined> {
  if (yield* call(mayBegin, purchaseLoans, SUBJECT)) {
    return yield* requireAnswer(operation, request);
  }
}

/** What was bought is now owed in instalments, instead of on the card. */
function* confirm<Answer>(
  request: Pick<Undertaking, 'id' | 'title' | 'amount'>,
  ask: () => SagaGenerator<Answer>,
): SagaGenerator<Outcome<Answer>> {
  const outcome = yield* undertake(purchaseLoans, {...request, subject: SUBJECT}, ask);
  yield* call(refreshCredit);
  return outcome;
}

// One purchase: each step opens the next screen.

function* fetchPaymentOptions({payload: transactionUuid}: PayloadAction<string>) {
  yield* call(carryOut, function* () {
    const answer = yield* unlessLeft(() => requireAnswer(api.getUEPaymentOptions, transactionUuid));
    if (answer) {
      requireMembers(answer, 'checkoutToken', 'paymentOptions');
      yield* put(actions.setErrorMessage(''));
      yield* put(actions.setPaymentOptionsResponse({...answer, transactionUuid}));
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
      drawUp(api.useEverywhereCreateLoan, {repaymentOptionUuid: plan.uuid, checkoutToken}),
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
    const {createLoanResponse: loan, paymentOptionsResponse: offer} =
      yield* select(getUseEverywhere);
    if (!loan || !offer) {
      throw new InvalidApplicationStateError('No loan to confirm');
    }
    const request = {
      id: offer.transactionUuid,
      title: translate('use_everywhere_plan_selection_header'),
      amount: offer.orderAmount ? PriceFormatter.format(offer.orderAmount) : undefined,
    };
    const {isMade} = yield* confirm(request, () =>
      apiSaga(api.useEverywhereConfirmLoan, loan.loanInfo.loanUuid),
    );
    if (isMade) {
      yield* call(returnToCards);
      showSuccessToast({
        title: translate('use_everywhere_financed'),
        text: describeDebt(loan.loanInfo),
      });
    }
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
    const answer = yield* drawUp(api.useEverywhereCreateBatchLoan, request);
    if (answer && (yield* select(getBatch))?.paymentOptions === offer) {
      requireMembers(answer, 'batchTransactionUuid', 'loanInfo');
      yield* put(actions.setCreateBatchLoanResponse({...answer, repaymentOptionUuid: uuid}));
    }
  });
}

function* fetchConfirmBatchLoan() {
  yield* call(financeStep, function* () {
    const {createLoanDetails: loan, selectedTransactions = []} = (yield* select(getBatch)) ?? {};
    const [first] = selectedTransactions;
    if (!loan || !first) {
      throw new InvalidApplicationStateError('No loan to confirm');
    }
    const request = {
      id: first.uuid,
      title: translate('use_everywhere_batch_financing_selection'),
      amount: showAmount(getTotal(selectedTransactions)),
    };
    const {isMade, answer} = yield* confirm(request, () =>
      requireAnswer(api.useEverywhereConfirmBatchLoan, loan.batchTransactionUuid),
    );
    if (!isMade) {
      return;
    }
    if (answer) {
      yield* put(actions.setConfirmBatchLoanResponse(answer));
      yield* returnToCards({routeName: 'UseEverywhereBatchLoanConfirmation'});
    } else {
      yield* call(returnToCards);
      showSuccessToast({title: translate('use_everywhere_batch_success')});
    }
  });
}

export function* financingSaga() {
  yield* all([
    call(followDoubts, purchaseLoans),
    takeLatest(actions.getPaymentOptions, fetchPaymentOptions),
    takeLeading(actions.createLoan, fetchCreateLoan),
    takeLeading(actions.confirmLoan, fetchConfirmLoan),
    takeLatest(actions.goToBatchFinancing, fetchBatchFinancing),
    takeLatest(actions.getBatchFinancingOptions, fetchBatchFinancingPaymentOptions),
    takeLeading(actions.createBatchLoan, fetchCreateBatchLoan),
    takeLeading(actions.confirmBatchLoan, fetchConfirmBatchLoan),
  ]);
}
