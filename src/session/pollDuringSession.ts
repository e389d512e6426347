import {cancel, fork, take} from '#/core/effects';
import {logOutRequestCompleted, logout} from '#/session/auth/actions';

/**
 * Runs a loop from its start action to the end of the session, again for each session. A start
 * that comes while the loop runs has no effect.
 */
export function* pollDuringSession(start: {type: string}, loop: () => Generator) {
  while (true) {
    yield* take(start.type);
    const task = yield* fork(loop);
    yield* take([logout, logOutRequestCompleted]);
    yield* cancel(task);
  }
}
