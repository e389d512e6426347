import {GenericError, NoResponseError} from '#/api/errors';
import * as api from '#/api/payments';
import {requireResponse} from '#/api/requests';
import type {CardPaymentRequest, ThreeDSecureDetails} from '#/api/types/payments';
import {getTime} from '#/core/backEndTime';
import {call, delay, put, type SagaGenerator, select, wrapInTask} from '#/core/effects';
import type {RootState} from '#/core/state';
import {resetThreeDSecureDetails, setThreeDSecureDetails} from '#/credit/actions';
import {translate} from '#/localisation/i18n';
import {cardPayments} from '#/platform/cardPayments';
import {fetchPaymentHeader} from '../fetchPaymentHeader';
import type {SavePayment} from '../pending-operations/operations';
import {handleAction, readOutcome} from './cardActionHandler';
import {isEarlierPayment} from './fetchChargeStatus';

/** How long the back end usually takes to subtract a successful payment from the debt. */
export const SETTLEMENT_MS = 5000;

const getDebtE5 = ({repayment}: RootState) =>
  repayment.paymentHeader?.totalDue.amount.amountE5 ?? 0;

/**
 * Checks whether a payment has lowered the debt. Without the card-payment service, this is the only sign of
 * success.
 */
function* hasDebtDropped(debtE5: number, {amount}: CardPaymentRequest) {
  yield* delay(SETTLEMENT_MS);
  yield* call(fetchPaymentHeader);
  return debtE5 - (yield* select(getDebtE5)) >= (amount?.amountE5 ?? debtE5) || undefined;
}

/**
 * Charges a card, lets the user confirm the payment with their bank if necessary, and waits until the back end
 * has updated the debt. Throws if the payment failed, or a `NoResponseError` if its outcome is unknown.
 */
export const charge = wrapInTask(function* (
  request: CardPaymentRequest,
  savePayment: SavePayment,
): SagaGenerator<ThreeDSecureDetails> {
  const requestedAt = getTime();
  const debtE5 = yield* select(getDebtE5);
  const details = yield* requireResponse(api.makePayment, request);
  const {paymentIntentClientSecret: clientSecret} = details;
  yield* savePayment({clientSecret});
  if (cardPayments.isAvailable) {
    const {isPaid: wasPaid, result} = yield* call(readOutcome, clientSecret);
    if (result?.error?.code === 'Unknown') {
      throw new NoResponseError();
    }
    if (wasPaid && isEarlierPayment(result, requestedAt)) {
      throw new GenericError(undefined, {message: translate('repayment_taken_for_earlier')});
    }
    if (wasPaid) {
      // Skip the bank's confirmation. Even if there is nothing to confirm, it sends several requests, and a lost
      // response would hide the outcome.
      yield* delay(SETTLEMENT_MS);
      return details;
    }
    yield* savePayment({wasUnpaid: true});
  }
  yield* put(setThreeDSecureDetails(details));
  try {
    const {isPaid, message} = yield* call(handleAction, clientSecret);
    if (isPaid === false) {
      throw new GenericError(undefined, {message});
    }
    if (!isPaid && (cardPayments.isAvailable || !(yield* call(hasDebtDropped, debtE5, request)))) {
      throw new NoResponseError();
    }
  } finally {
    yield* put(resetThreeDSecureDetails());
  }
  yield* delay(SETTLEMENT_MS);
  return details;
});
