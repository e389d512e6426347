import {isNotFound} from '#/api/errors';
import * as api from '#/api/loans';
import {requireResponse} from '#/api/requests';
import type {ApiResponse} from '#/api/response';
import {call, put, type SagaGenerator} from '#/core/effects';
import {getCurrentScreen, isInFront, navigate, openBelowNextScreen} from '#/core/navigation';
import {storeReference} from '#/core/storeReference';
import {showSuccessToast} from '#/core/toasts';
import {translate} from '#/localisation/i18n';
import {getLoanDetails} from '../actions';
import {fetchChargeStatus} from '../card-payment/fetchChargeStatus';
import {refreshCredit} from '../refreshCredit';
import {reportLoan} from '../reportLoan';
import {canStartOperation} from './canStartOperation';
import type {FetchedStatus, NewOperation, OperationKind, SendRequest} from './operations';
import {runOperation} from './runOperation';
import {describeOperation} from './statusAlerts';

const SIGNED_STATUSES = ['ACTIVE', 'PAID', 'PAUSED'];

/** Fetches whether a loan was signed. Returns `unclear` if the loan has a status that the app doesn't know. */
export function* fetchLoanStatus(loanUuid: string): SagaGenerator<FetchedStatus> {
  const response = yield* requireResponse(api.getActiveLoans);
  if (response.upcomingLoans.some(loan => loan.loanUuid === loanUuid)) {
    return 'succeeded';
  }
  // A loan that was paid in full by card isn't among the active loans, so check the loan itself.
  try {
    const {overview} = yield* requireResponse(api.getLoanDetails, loanUuid);
    return SIGNED_STATUSES.includes(overview.loanStatus) ? 'succeeded' : 'unclear';
  } catch (error) {
    if (isNotFound(error)) {
      return 'notFound';
    }
    throw error;
  }
}

/** The operation of signing a loan. Its id is the loan's uuid. */
export const loans: OperationKind = {
  name: 'loan',
  *fetchStatus({id, attempts}) {
    const loanStatus = yield* call(fetchLoanStatus, id);
    if (loanStatus === 'succeeded') {
      return loanStatus;
    }
    const chargeStatus = yield* call(fetchChargeStatus, attempts, true);
    return chargeStatus === 'notFound' ? loanStatus : chargeStatus;
  },
  open({id}, hasSucceeded) {
    if (hasSucceeded) {
      storeReference.dispatch(getLoanDetails(id));
    } else {
      navigate({routeName: 'Repayment'});
    }
  },
  openText: 'loan_none_open_action',
  isIdempotent: true,
  onSuccess: reportLoan,
};

/** Requests a loan offer. Returns undefined while an earlier loan for the same subject is unconfirmed. */
export function* requestLoanOffer<Request, Offer>(
  subject: string,
  sendRequest: (request: Request) => Promise<ApiResponse<Offer>>,
  request: Request,
): SagaGenerator<NonNullable<Offer> | undefined> {
  if (yield* call(canStartOperation, loans, subject)) {
    return yield* requireResponse(sendRequest, request);
  }
}

/**
 * Signs a loan and refetches the user's debt. Returns undefined if the response was lost. In that case, this
 * saga shows the user the loan, or that the outcome is unknown.
 */
export function* confirmLoan<Result>(
  loan: NewOperation,
  send: SendRequest<Result>,
): SagaGenerator<Result | undefined> {
  const form = getCurrentScreen();
  // An earlier attempt with another card may still succeed, because that card's bank may approve the payment
  // late.
  if (loan.cardUuid && !(yield* call(canStartOperation, loans, loan.subject, loan))) {
    return undefined;
  }
  const {hasSucceeded, response} = yield* runOperation(loans, loan, send);
  yield* call(refreshCredit);
  if (hasSucceeded && response === undefined) {
    if (isInFront(form)) {
      // Going back from the loan must lead home, not to the form, where the user could sign it again.
      openBelowNextScreen('Home');
      yield* put(getLoanDetails(loan.id));
    } else {
      loan.closeForm?.();
    }
    showSuccessToast({title: translate('operation_succeeded'), text: describeOperation(loan)});
  }
  return response;
}
