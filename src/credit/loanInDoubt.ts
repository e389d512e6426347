import {ApiError, isRefusal} from '#/api/errors';
import * as api from '#/api/loans';
import {requireAnswer, requireMembers} from '#/api/requests';
import type {ApiResponse} from '#/api/response';
import {call, put, type SagaGenerator, select} from '#/core/effects';
import type {RootState} from '#/core/state';
import * as actions from '#/credit/actions';
import {refreshCredit} from './refreshCredit';

/** Confirms a loan. Without a clear answer it may exist all the same: it is then in doubt. */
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

/** A loan that was paid at once by card exists too, but isn't among the active ones. */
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

/**
 * Requests a loan, unless the one in doubt turns out to exist. Nobody should get two for one
 * purchase, so that is checked first.
 */
export function* askForLoan<Request, Answer>(
  operation: (request: Request) => Promise<ApiResponse<Answer>>,
  request: Request,
): SagaGenerator<NonNullable<Answer>> {
  yield* call(settleDoubt);
  return yield* requireAnswer(operation, request);
}
