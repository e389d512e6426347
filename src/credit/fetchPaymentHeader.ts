import * as api from '#/api/payments';
import {requireResponse, storeResponse} from '#/api/requests';
import {all, put, type SagaGenerator, select} from '#/core/effects';
import {setPastPayments, setPaymentHeader} from './actions';
import {getUnsettled} from './card-payment/unsettledPayments';

/**
 * Fetches the debt and the past payments together, while a card payment isn't subtracted from the debt yet. They
 * must be from the same time, because the past payments show whether the debt includes that payment.
 */
const createFetch = (fetchAlone: () => SagaGenerator<void>) =>
  function* fetchDebt(): SagaGenerator<void> {
    if ((yield* select(getUnsettled)).length === 0) {
      yield* fetchAlone();
      return;
    }
    const {header, past} = yield* all({
      header: requireResponse(api.getMakePaymentDetails),
      past: requireResponse(api.getPastPayments),
    });
    yield* put(setPaymentHeader(header));
    yield* put(setPastPayments(past));
  };

/** Fetches the user's debt, payment methods and debit cards. */
export const fetchPaymentHeader = createFetch(() =>
  storeResponse(setPaymentHeader, api.getMakePaymentDetails),
);

export const fetchPastPayments = createFetch(() =>
  storeResponse(setPastPayments, api.getPastPayments),
);
