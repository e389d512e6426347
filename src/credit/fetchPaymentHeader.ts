import * as api from '#/api/payments';
import {requireResponse, storeResponse} from '#/api/requests';
import type {PastPayments} from '#/api/types/payments';
import {bringUpToDate} from '#/core/cachedRecords';
import {all, call, put, type SagaGenerator, select} from '#/core/effects';
import type {RootState} from '#/core/state';
import {setPastPayments, setPaymentHeader} from './actions';

const getTotalDue = ({repayment}: RootState) => repayment.paymentHeader?.totalDue.amount.amountE5;
const hasCardPayment = ({pendingOperations}: RootState) =>
  pendingOperations.some(({listedBefore}) => listedBefore !== undefined);

/** Why the past payments couldn't be fetched together with the debt, if so. */
let pastPaymentsError: unknown;

function* tryToFetchPastPayments(): SagaGenerator<PastPayments | undefined> {
  pastPaymentsError = undefined;
  try {
    return yield* requireResponse(api.getPastPayments);
  } catch (error) {
    pastPaymentsError = error;
  }
}

/**
 * Fetches the debt together with the past payments. They must be from the same time, because the past payments
 * show whether the debt already includes the latest card payments.
 */
export function* fetchDebtAndPayments() {
  const {header, past} = yield* all({
    header: requireResponse(api.getMakePaymentDetails),
    past: call(tryToFetchPastPayments),
  });
  const totalDue = yield* select(getTotalDue);
  const hasChanged = totalDue !== undefined && totalDue !== header.totalDue.amount.amountE5;
  if (!past && hasChanged && (yield* select(hasCardPayment))) {
    throw pastPaymentsError;
  }
  yield* put(setPaymentHeader(header));
  if (past) {
    yield* put(setPastPayments(past));
  }
}

/** Fetches the user's debt, payment methods and debit cards. */
export function* fetchPaymentHeader() {
  if (yield* select(hasCardPayment)) {
    yield* call(fetchDebtAndPayments);
  } else {
    yield* storeResponse(setPaymentHeader, api.getMakePaymentDetails);
  }
}

export function* fetchPastPayments() {
  if (yield* select(hasCardPayment)) {
    yield* bringUpToDate('debt', fetchDebtAndPayments);
    if (pastPaymentsError) {
      throw pastPaymentsError;
    }
  } else {
    yield* storeResponse(setPastPayments, api.getPastPayments);
  }
}
