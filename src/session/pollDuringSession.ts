import {cancel, fork, take} from '#/core/effects';
import {logOutRequestCompleted, logout} from '#/session/auth/actions';

/**
 * Runs a loop in each session, from the `start` action to the end of the session. Another `start` while the
 * loop is running has no effect.
 */
export function* pollDuringSession(start: {type: string}, loop: () => Generator) {
  while (true) {
    yield* take(start.type);
    const task = yield* fork(loop);
    yield* take([logout, logOutRequestCompleted]);
    yield* cancel(task);
  }
}
