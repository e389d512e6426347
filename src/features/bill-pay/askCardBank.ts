import type {ThreeDSecureDetails} from '#/api/types/payments';
import {emitAnalyticEventAction} from '#/core/analytics';
import {call, put, type SagaGenerator} from '#/core/effects';
import {
  finishBlockingNetworkRequest,
  setThreeDSecureDetails,
  startBlockingNetworkRequest,
} from '#/credit/actions';
import {handleAction, type PaymentOutcome} from '#/credit/card-payment/cardActionHandler';
import {cardPayments, type NextActionResult} from '#/platform/cardPayments';
import type {BillPaymentState} from './reducer';

/** The bank is asked up to four times, from 0 to 3. */
const FIRST_ATTEMPT = 0;

/** The bank holds the money until the biller receives it. For the user, that counts as paid. */
const isHeld = ({result}: PaymentOutcome) => result?.paymentIntent?.status === 'RequiresCapture';

function describeEnd({isPaid, result}: PaymentOutcome): [name: string, params?: object] {
  if (isPaid) {
    return ['BILL_PAYMENT_3DS_SUCCESS', {status: result?.paymentIntent?.status}];
  }
  const code = result?.error?.declineCode;
  return code ? ['BILL_PAYMENT_3DS_DECLINED', {code}] : ['BILL_PAYMENT_3DS_ERROR'];
}

/** Lets the user confirm the payment with their card's bank. */
export function* askCardBank(
  details: ThreeDSecureDetails,
  {createBillPayLoanRequest, createBillResponse}: BillPaymentState,
): SagaGenerator<PaymentOutcome> {
  function* report(name: string, params?: object) {
    const loanUuid = createBillResponse?.uuid ?? '';
    const sessionId = createBillPayLoanRequest?.loanSessionUuid ?? '';
    yield* put(emitAnalyticEventAction({name, params: {...params, loanUuid, sessionId}}));
  }

  function* ask(clientSecret: string, attempt: number): SagaGenerator<NextActionResult> {
    yield* report('BILL_PAYMENT_ATTEMPT_3DS', {attempts: String(attempt)});
    const result = yield* call(cardPayments.handleNextAction, clientSecret);
    const status = result.paymentIntent?.status;
    if (status === 'RequiresAction') {
      yield* report('BILL_PAYMENT_3DS_REQUIRES_ACTION', {status});
    }
    return result;
  }

  yield* put(setThreeDSecureDetails(details));
  // The cards must not change in the meantime.
  yield* put(startBlockingNetworkRequest());
  try {
    const end = yield* handleAction(details.paymentIntentClientSecret, FIRST_ATTEMPT, ask);
    const outcome = isHeld(end) ? {...end, isPaid: true} : end;
    yield* report(...describeEnd(outcome));
    return outcome;
  } finally {
    yield* put(finishBlockingNetworkRequest());
  }
}
