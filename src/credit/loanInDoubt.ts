import {ApiError, isRefusal} from '#/api/errors';
import * as api from '#/api/loans';
import {requireAnswer, requireMembers} from '#/api/requests';
import type {ApiResponse} from '#/api/response';
import {call, put, type SagaGenerator, select} from '#/core/effects';
import type {RootState} from '#/core/state';
import * as actions from '#/credit/actions';
import {refreshCredit} from './refreshCredit';

/** Confirms a loan. It may be made although no clear answer came: then it stays in doubt. */
export function* noteDoubt<Answer>(
  loanUuid: string,
  confirm: () => SagaGenerator<Answer>,
): SagaGenerator<Answer> {
  try {
    const answer = (yield* call(confirm)) as Answer;
    yield* put(actions.setLoanInDoubt(null));
    return answer;
  } catch (error) {
    if (!isRefusal(error)) {
      yield* put(actions.setLoanInDoubt(loanUuid));
      yield* call(refreshCredit);
    }
    throw error;
  }
}

/** Also one that a card has paid at once, which is on no list of what is owed. */
function* isMade(loanUuid: string): SagaGenerator<boolean> {
  const answer = requireMembers(yield* requireAnswer(api.getActiveLoans), 'upcomingLoans');
  if (answer.upcomingLoans.some(loan => loan.loanUuid === loanUuid)) {
    return true;
  }
  try {
    const details = yield* requireAnswer(api.getLoanDetails, loanUuid);
    return requireMembers(details, 'overview').overview.loanStatus === 'PAID';
  } catch (error) {
    if (isRefusal(error)) {
      return false;
    }
    throw error;
  }
}

/** Fails, once, when the loan in doubt was made after all. */
function* settleDoubt() {
  const {loanInDoubt} = yield* select(({repayment}: RootState) => repayment);
  if (!loanInDoubt) {
    return;
  }
  const isFound = yield* call(isMade, loanInDoubt);
  yield* put(actions.setLoanInDoubt(null));
  if (isFound) {
    yield* put(actions.foundLoan(loanInDoubt));
    yield* call(refreshCredit);
    throw new ApiError('Loan made already', false, undefined, undefined, 'loan_made_already');
  }
}

/** Has a loan drawn up, unless the one before it exists: nobody gets two for one purchase. */
export function* askForLoan<Request, Answer>(
  operation: (request: Request) => Promise<ApiResponse<Answer>>,
  request: Request,
): SagaGenerator<NonNullable<Answer>> {
  yield* call(settleDoubt);
  return yield* requireAnswer(operation, request);
}
