import type {Task} from 'redux-saga';
import {
  call,
  cancel,
  delay,
  fork,
  takeEvery as originalTakeEvery,
  takeLatest as originalTakeLatest,
  type SagaGenerator,
  take,
} from 'typed-redux-saga';
import {reportError} from '#/core/reportError';

export {buffers, eventChannel} from 'redux-saga';
export {
  all,
  call,
  cancel,
  delay,
  fork,
  join,
  put,
  race,
  type SagaGenerator,
  select,
  spawn,
  take,
} from 'typed-redux-saga';

/**
 * Wraps a saga so that `yield* saga()` runs it in a task of its own, as `call` does. Every saga whose
 * `finally` yields an effect needs this: otherwise, a caller that is cancelled while it waits for the saga
 * would continue after that `finally`.
 */
export const wrapInTask =
  <Values extends unknown[], Result>(saga: (...values: Values) => SagaGenerator<Result>) =>
  (...values: Values): SagaGenerator<Result> =>
    call(saga, ...values);

type Creator = ((...values: never[]) => {type: string}) & {type: string};
type Pattern = Creator | readonly Creator[];
type ActionOf<P extends Pattern> = P extends Creator
  ? ReturnType<P>
  : P extends readonly (infer C extends Creator)[]
    ? ReturnType<C>
    : never;
type Worker<P extends Pattern> = (action: ActionOf<P>) => unknown;

const typesOf = (pattern: Pattern) =>
  'type' in pattern ? pattern.type : pattern.map(creator => creator.type);

/** Wraps the worker so that a failure is reported and only ends this run. */
function catchErrors<P extends Pattern>(worker: Worker<P>) {
  return function* runWorker(action: {type: string}) {
    try {
      yield* call(worker, action as ActionOf<P>);
    } catch (error) {
      reportError(error);
    }
  };
}

/** Runs the worker for every matching action, in parallel. */
export function* takeEvery<const P extends Pattern>(pattern: P, worker: Worker<P>) {
  return yield* originalTakeEvery(typesOf(pattern), catchErrors(worker));
}

/** Runs the worker for every matching action, and cancels the run before it. */
export function* takeLatest<const P extends Pattern>(pattern: P, worker: Worker<P>) {
  return yield* originalTakeLatest(typesOf(pattern), catchErrors(worker));
}

/**
 * Runs the worker for every matching action, and cancels the previous run. An action that equals the one in
 * progress is ignored, so that pressing a button twice doesn't restart its request. The worker has to end
 * when the user leaves the screen, or else the same press is still ignored after they return.
 */
export function* takeLatestDistinct<const P extends Pattern>(pattern: P, worker: Worker<P>) {
  return yield* fork(function* () {
    let run: Task | undefined;
    let current = '';
    while (true) {
      const action = yield* take(typesOf(pattern));
      const next = JSON.stringify(action);
      if (run?.isRunning() && next === current) {
        continue;
      }
      if (run) {
        yield* cancel(run);
      }
      current = next;
      run = yield* fork(catchErrors(worker), action);
    }
  });
}

/** Runs the worker for a matching action, and ignores further ones while it runs. */
export function* takeLeading<const P extends Pattern>(pattern: P, worker: Worker<P>) {
  return yield* fork(function* () {
    let run: Task | undefined;
    while (true) {
      const action = yield* take(typesOf(pattern));
      if (!run?.isRunning()) {
        run = yield* fork(catchErrors(worker), action);
      }
    }
  });
}

const RESTART_PAUSE_MS = 1000;

/** Runs a feature's saga. If it throws, the error is reported and the saga is restarted. */
export function* keepRunning(saga: () => Generator) {
  for (let failures = 0; ; failures++) {
    try {
      yield* call(saga);
      return;
    } catch (error) {
      reportError(error);
      // Restart at once the first time, then ever more slowly, to keep a broken saga from looping.
      yield* delay(failures * RESTART_PAUSE_MS);
    }
  }
}
