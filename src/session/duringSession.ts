import {call, race, take} from '#/core/effects';
import {logOutRequestCompleted, logout} from '#/session/auth/actions';

/** Runs a saga, and cancels it when the session ends. */
export function* duringSession(work: () => Generator) {
  yield* race([call(work), take([logout, logOutRequestCompleted])]);
}
