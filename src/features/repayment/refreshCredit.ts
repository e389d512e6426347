import {put} from '#/core/effects';
import {bootstrap} from '#/session/bootstrap/actions';
import {getLoanPayments} from './actions';

/** Fetches what the person owes and can still spend. */
export function* refreshCredit() {
  yield* put(getLoanPayments());
  yield* put(bootstrap());
}
