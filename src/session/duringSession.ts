import {call, race, take} from '#/core/effects';
import {logOutRequestCompleted, logout} from '#/session/auth/actions';

/** Runs a saga, and cancels it when the session ends. */
export function* duringSession(work: () => Generator) {
  yield* race([call(work), take([logout, logOutRequestCompleted])]);
}

/**
 * Runs an endless loop in each session, from the `start` action to the end of the session. Another `start`
 * while the loop is running has no effect.
 */
export function* pollDuringSession(start: {type: string}, loop: () => Generator) {
  while (true) {
    yield* take(start.type);
    yield* duringSession(loop);
  }
}
