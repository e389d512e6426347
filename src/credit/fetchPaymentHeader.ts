import * as api from '#/api/payments';
import {requireResponse, storeResponse} from '#/api/requests';
import type {PastPayments} from '#/api/types/payments';
import {all, call, put, type SagaGenerator, select} from '#/core/effects';
import type {RootState} from '#/core/state';
import {setPastPayments, setPaymentHeader} from './actions';

const getTotalDue = ({repayment}: RootState) => repayment.paymentHeader?.totalDue.amount.amountE5;
const hasCardPayment = ({pendingOperations}: RootState) =>
  pendingOperations.some(({listedBefore}) => listedBefore !== undefined);

function* tryToFetchPastPayments(): SagaGenerator<{past?: PastPayments; error?: unknown}> {
  try {
    return {past: yield* requireResponse(api.getPastPayments)};
  } catch (error) {
    return {error};
  }
}

/**
 * Fetches the debt together with the past payments. They must be from the same time, because the past payments
 * show whether the debt already includes the latest card payments.
 */
export function* fetchDebtAndPayments() {
  const {header, payments} = yield* all({
    header: requireResponse(api.getMakePaymentDetails),
    payments: call(tryToFetchPastPayments),
  });
  const totalDue = yield* select(getTotalDue);
  const hasChanged = totalDue !== undefined && totalDue !== header.totalDue.amount.amountE5;
  if (!payments.past && hasChanged && (yield* select(hasCardPayment))) {
    throw payments.error;
  }
  yield* put(setPaymentHeader(header));
  if (payments.past) {
    yield* put(setPastPayments(payments.past));
  }
}

/** Creates a fetch that includes the other record while a card payment may not be subtracted from the debt yet. */
const createFetch = (fetchAlone: () => SagaGenerator<void>) =>
  function* fetch(): SagaGenerator<void> {
    yield* call((yield* select(hasCardPayment)) ? fetchDebtAndPayments : fetchAlone);
  };

/** Fetches the user's debt, payment methods and debit cards. */
export const fetchPaymentHeader = createFetch(() =>
  storeResponse(setPaymentHeader, api.getMakePaymentDetails),
);

export const fetchPastPayments = createFetch(() =>
  storeResponse(setPastPayments, api.getPastPayments),
);
