import {GenericError, isMissing, isOutcomeUnknown, NoResponseError} from '#/api/errors';
import * as api from '#/api/payments';
import {requireResponse, toApiError} from '#/api/requests';
import type {CardPaymentRequest, ThreeDSecureDetails} from '#/api/types/payments';
import {call, delay, put, type SagaGenerator, select, wrapInTask} from '#/core/effects';
import type {RootState} from '#/core/state';
import {resetThreeDSecureDetails, setThreeDSecureDetails} from '#/credit/actions';
import {translate} from '#/localisation/i18n';
import {cardPayments} from '#/platform/cardPayments';
import {fetchPaymentHeader} from '../fetchPaymentHeader';
import type {SaveFacts} from '../pending-operations/actions';
import {refreshCredit} from '../refreshCredit';
import {handleAction, readOutcome} from './cardActionHandler';
import {isEarlierPayment} from './fetchChargeStatus';

/** How long the back end usually takes to count a payment that the bank has let through. */
export const COUNTING_MS = 5000;
const REFRESH_MS = 1000;
/** How long to wait before the request is sent again. */
const PAUSES_MS = [2000, 5000];

export const getDebtE5 = ({repayment}: RootState) =>
  repayment.paymentHeader?.totalDue.amount.amountE5 ?? 0;

/**
 * Without an answer it asks again, since the bank may be waiting for the person. By the key of the
 * request the back end knows that it is the same payment, so one answer is enough for all.
 */
function* requestCharge(
  request: CardPaymentRequest,
  [pause, ...laterPauses] = PAUSES_MS,
): SagaGenerator<ThreeDSecureDetails> {
  try {
    return yield* requireResponse(api.makePayment, request);
  } catch (error) {
    if (pause === undefined || !isOutcomeUnknown(toApiError(error))) {
      throw error;
    }
    yield* delay(pause);
    try {
      return yield* requestCharge(request, laterPauses);
    } catch (laterError) {
      throw isMissing(laterError) ? laterError : error;
    }
  }
}

/** Where the card-payment service is switched off, only what is owed can tell of a payment. */
function* isLessOwed(debtE5: number, {amount}: CardPaymentRequest) {
  yield* delay(COUNTING_MS);
  yield* call(fetchPaymentHeader);
  return debtE5 - (yield* select(getDebtE5)) >= (amount?.amountE5 ?? debtE5) || undefined;
}

/**
 * Charges a card, with the consent of its bank, and gives the back end the time to count that. Fails
 * when nothing was charged, or when nobody can tell.
 */
export const charge = wrapInTask(function* (
  request: CardPaymentRequest,
  keepFacts: SaveFacts,
  firstAskedAt: number,
): SagaGenerator<ThreeDSecureDetails> {
  const debtE5 = yield* select(getDebtE5);
  const details = yield* call(requestCharge, request);
  const {paymentIntentClientSecret: clientSecret} = details;
  yield* keepFacts({clientSecret, countsFrom: String(firstAskedAt)});
  const {isPaid: wasPaid, result: before} = cardPayments.isAvailable
    ? yield* call(readOutcome, clientSecret)
    : {};
  if (before?.error?.code === 'Unknown') {
    throw new NoResponseError();
  }
  // One that the bank lets through only from now on is charged now, whoever has begun it.
  const countsFrom = before && !wasPaid ? 0 : firstAskedAt;
  yield* put(setThreeDSecureDetails(details));
  try {
    yield* keepFacts({clientSecret, countsFrom: String(countsFrom)});
    const {isPaid, message, result} = yield* call(handleAction, clientSecret);
    if (isPaid === false) {
      throw new GenericError(undefined, {message});
    }
    if (isPaid && isEarlierPayment(result, countsFrom)) {
      throw new GenericError(undefined, {message: translate('repayment_taken_for_earlier')});
    }
    if (!isPaid && (cardPayments.isAvailable || !(yield* call(isLessOwed, debtE5, request)))) {
      throw new NoResponseError();
    }
  } finally {
    yield* put(resetThreeDSecureDetails());
  }
  yield* delay(COUNTING_MS);
  yield* call(refreshCredit);
  yield* delay(REFRESH_MS);
  return details;
});
