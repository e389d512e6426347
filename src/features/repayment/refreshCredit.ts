import {ApiError} from '#/api/errors';
import {call, put} from '#/core/effects';
import {bootstrap} from '#/session/bootstrap/actions';
import {getLoanPayments} from './actions';

/** Fetches what the person owes and can still spend. */
export function* refreshCredit() {
  yield* put(getLoanPayments());
  yield* put(bootstrap());
}

/** A loan that was neither confirmed nor refused may be made all the same: then the credit tells. */
export function* refreshCreditInDoubt(error: unknown) {
  if (!(error instanceof ApiError) || error.canRetry) {
    yield* call(refreshCredit);
  }
}
