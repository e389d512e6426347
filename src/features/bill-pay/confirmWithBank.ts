import type {ThreeDSecureDetails} from '#/api/types/payments';
import {type AnalyticsEvent, emitAnalyticEventAction} from '#/core/analytics';
import type {BillPaymentIds} from '#/core/analyticsEvents';
import {call, put, type SagaGenerator, select, wrapInTask} from '#/core/effects';
import {
  finishBlockingNetworkRequest,
  setThreeDSecureDetails,
  startBlockingNetworkRequest,
} from '#/credit/actions';
import {
  getDeclineCode,
  handleAction,
  isAwaitingCapture,
  type PaymentOutcome,
} from '#/credit/card-payment/cardActionHandler';
import {cardPayments, type NextActionResult} from '#/platform/cardPayments';
import {startedBankConfirmation} from './actions';
import type {BillPaymentState} from './reducer';
import {getBillPayment} from './selectors';

/**
 * Attempts are counted from 0 instead of 1, so that the bank can require four confirmations instead of three.
 */
const FIRST_ATTEMPT = 0;

const describeRequiredAction = (ids: BillPaymentIds): AnalyticsEvent => ({
  name: 'BILL_PAYMENT_3DS_REQUIRES_ACTION',
  params: {status: 'RequiresAction', ...ids},
});

function describeOutcome({isPaid, result}: PaymentOutcome, ids: BillPaymentIds): AnalyticsEvent {
  // If the bank has required too many confirmations, there is no result.
  if (!result) {
    return describeRequiredAction(ids);
  }
  if (isPaid) {
    const status = result.paymentIntent?.status;
    return {name: 'BILL_PAYMENT_3DS_SUCCESS', params: {status, ...ids}};
  }
  const code = getDeclineCode(result);
  return code
    ? {name: 'BILL_PAYMENT_3DS_DECLINED', params: {code, ...ids}}
    : {name: 'BILL_PAYMENT_3DS_ERROR', params: ids};
}

/** Lets the user confirm a card payment with their bank. */
export const confirmWithBank = wrapInTask(function* (
  details: ThreeDSecureDetails,
  {createBillPayLoanRequest, createBillResponse}: BillPaymentState,
): SagaGenerator<PaymentOutcome> {
  const ids = {
    loanUuid: createBillResponse?.uuid ?? '',
    sessionId: createBillPayLoanRequest?.loanSessionUuid ?? '',
  };
  const report = (event: AnalyticsEvent) => put(emitAnalyticEventAction(event));

  function* requestConfirmation(
    clientSecret: string,
    attempt: number,
  ): SagaGenerator<NextActionResult> {
    const {cardAttempts} = yield* select(getBillPayment);
    yield* put(startedBankConfirmation());
    const params = {attempts: String(cardAttempts), ...ids};
    yield* report({name: 'BILL_PAYMENT_ATTEMPT_3DS', params});
    // Analytics expects this event after the one for the attempt that it causes.
    if (attempt > FIRST_ATTEMPT) {
      yield* report(describeRequiredAction(ids));
    }
    return yield* call(cardPayments.handleNextAction, clientSecret);
  }

  yield* put(setThreeDSecureDetails(details));
  // This loading flag also prevents the user from paying their debt by card at the same time.
  yield* put(startBlockingNetworkRequest());
  try {
    const bankOutcome = yield* handleAction(
      details.paymentIntentClientSecret,
      FIRST_ATTEMPT,
      requestConfirmation,
    );
    // If the bank has reserved the money for the biller, the bill counts as paid.
    const outcome = isAwaitingCapture(bankOutcome.result)
      ? {...bankOutcome, isPaid: true}
      : bankOutcome;
    yield* report(describeOutcome(outcome, ids));
    return outcome;
  } finally {
    yield* put(finishBlockingNetworkRequest());
  }
});
