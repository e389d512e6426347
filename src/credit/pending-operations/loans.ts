import {isMissing} from '#/api/errors';
import * as api from '#/api/loans';
import {requireResponse} from '#/api/requests';
import type {ApiResponse} from '#/api/response';
import {call, put, type SagaGenerator} from '#/core/effects';
import {getCurrentScreen, isInFront, layUnderneath, navigate} from '#/core/navigation';
import {storeReference} from '#/core/storeReference';
import {showSuccessToast} from '#/core/toasts';
import {translate} from '#/localisation/i18n';
import {getLoanDetails} from '../actions';
import {isCharged} from '../card-payment/isCharged';
import {refreshCredit} from '../refreshCredit';
import {reportLoan} from '../reportLoan';
import type {PendingOperation, SendRequest} from './actions';
import {hashText} from './hashText';
import {
  canStartOperation,
  describeOperation,
  type OperationKind,
  runOperation,
} from './runOperation';

/** A loan that counts has one of these. */
const STATUSES = ['ACTIVE', 'PAID', 'PAUSED'];

/**
 * Loans of all kinds, by their uuid. Where a card makes the first payment and its bank asks the
 * person, the fact `clientSecret` tells which payment that is.
 */
export const loans: OperationKind = {
  name: 'loan',
  *fetchStatus({id, facts}) {
    const answer = yield* requireResponse(api.getActiveLoans);
    if (answer.upcomingLoans.some(({loanUuid}) => loanUuid === id)) {
      return true;
    }
    // One that a card has paid at once is on no list of what is owed.
    try {
      const {overview} = yield* requireResponse(api.getLoanDetails, id);
      if (STATUSES.includes(overview.loanStatus)) {
        return true;
      }
    } catch (error) {
      if (!isMissing(error)) {
        throw error;
      }
    }
    return facts?.clientSecret ? yield* call(isCharged, facts.clientSecret, true) : undefined;
  },
  open({id}, isMade) {
    if (isMade) {
      storeReference.dispatch(getLoanDetails(id));
    } else {
      navigate({routeName: 'Repayment'});
    }
  },
  openText: 'loan_none_open_action',
  isIdempotent: true,
  report: reportLoan,
};

/** Has a loan drawn up, or gives nothing while an earlier one for the same subject is in doubt. */
export function* requestLoanOffer<Request, Answer>(
  subject: string,
  operation: (request: Request) => Promise<ApiResponse<Answer>>,
  request: Request,
): SagaGenerator<NonNullable<Answer> | undefined> {
  // That of a bill is the person's account with its biller.
  if (yield* call(canStartOperation, loans, hashText(subject))) {
    return yield* requireResponse(operation, request);
  }
}

type Loan = Omit<PendingOperation, 'kind' | 'askedAt'>;

/**
 * Confirms a loan, and brings up to date what is owed. Gives nothing when there is no answer: the
 * person has been told then, or sees the loan.
 */
export function* confirmLoan<Answer>(
  loan: Loan,
  ask: SendRequest<Answer>,
): SagaGenerator<Answer | undefined> {
  const form = getCurrentScreen();
  const subject = hashText(loan.subject);
  const cardUuid = loan.facts?.cardUuid;
  // The bank of another card may still let the first payment through.
  if (cardUuid && !(yield* call(canStartOperation, loans, subject, {id: loan.id, cardUuid}))) {
    return undefined;
  }
  const {hasSucceeded, response} = yield* runOperation(loans, {...loan, subject}, ask);
  yield* call(refreshCredit);
  if (hasSucceeded && response === undefined) {
    if (!isInFront(form)) {
      loan.closeForm?.();
      showSuccessToast({title: translate('under_way_made'), text: describeOperation(loan)});
      return undefined;
    }
    // The form is left behind: who goes back from here is at home, and signs nothing again.
    layUnderneath('Home');
    yield* put(getLoanDetails(loan.id));
    showSuccessToast({title: translate('under_way_made')});
  }
  return response;
}
