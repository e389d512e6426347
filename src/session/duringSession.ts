import {call, race, take} from '#/core/effects';
import {logOutRequestCompleted, logout} from '#/session/auth/actions';

/** Runs a piece of work and cancels it when the session ends, even between requests. */
export function* duringSession(work: () => Generator) {
  yield* race([call(work), take([logout, logOutRequestCompleted])]);
}
