import {call, race, take} from '#/core/effects';
import {logOutRequestCompleted, logout} from '#/session/auth/actions';

/** Runs a piece of work that the end of the session breaks off, also while it waits for no request. */
export function* duringSession(work: () => Generator) {
  yield* race([call(work), take([logout.type, logOutRequestCompleted.type])]);
}
