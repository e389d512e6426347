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
 * Makes `yield* saga()` run the saga in a task of its own, as `call` does. Use this for every saga whose
 * `finally` yields an effect. Otherwise, a caller continues after it was cancelled.
 */
export const wrapInTask =
  <Values extends unknown[], Result>(saga: (...values: Values) => SagaGenerator<Result>) =>
  (...values: Values): SagaGenerator<Result> =>
    call(saga, ...values);

type ActionCreator = ((...values: never[]) => {type: string}) & {type: string};
type Pattern = ActionCreator | readonly ActionCreator[];
type ActionOf<P extends Pattern> = P extends ActionCreator
  ? ReturnType<P>
  : P extends readonly (infer C extends ActionCreator)[]
    ? ReturnType<C>
    : never;
type Worker<P extends Pattern> = (action: ActionOf<P>) => unknown;

const typesOf = (pattern: Pattern) =>
  'type' in pattern ? pattern.type : pattern.map(creator => creator.type);

/** Wraps a worker so that its errors are reported, and don't stop the saga that started it. */
function catchErrors<P extends Pattern>(worker: Worker<P>) {
  return function* runWorker(action: {type: string}) {
    try {
      yield* call(worker, action as ActionOf<P>);
    } catch (error) {
      reportError(error);
    }
  };
}

/** Runs the worker for every matching action. Several runs can overlap. */
export function* takeEvery<const P extends Pattern>(pattern: P, worker: Worker<P>) {
  return yield* originalTakeEvery(typesOf(pattern), catchErrors(worker));
}

/** Runs the worker for every matching action, and cancels the previous run. */
export function* takeLatest<const P extends Pattern>(pattern: P, worker: Worker<P>) {
  return yield* originalTakeLatest(typesOf(pattern), catchErrors(worker));
}

/**
 * Runs the worker for every matching action, and cancels the previous run. An action that equals the previous
 * one is ignored while that one's run continues, so that a second press doesn't restart the request. The
 * worker must end when the user leaves the screen. Otherwise, the button does nothing when they return.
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

/** Runs the worker for a matching action. Ignores further matching actions until the worker has ended. */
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
      // Wait longer after each failure, so that a broken saga doesn't restart in a tight loop.
      yield* delay(failures * RESTART_PAUSE_MS);
    }
  }
}
