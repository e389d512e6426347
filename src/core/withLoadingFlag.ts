import {call, put, type SagaGenerator, wrapInTask} from './effects';

/** How to set and clear a loading flag: with one action creator that takes true or false, or with two. */
export type LoadingFlag =
  | ((isSet: boolean) => {type: string})
  | readonly [set: () => {type: string}, clear: () => {type: string}];

/**
 * Sets a loading flag while `work` runs. Clears it even after an error or a cancellation. Returns false if
 * `onError` has handled an error.
 */
export const withLoadingFlag = wrapInTask(function* (
  loadingFlag: LoadingFlag,
  work: () => Generator,
  onError?: (error: unknown) => unknown,
): SagaGenerator<boolean> {
  const [set, clear] =
    typeof loadingFlag === 'function'
      ? [() => loadingFlag(true), () => loadingFlag(false)]
      : loadingFlag;
  yield* put(set());
  try {
    yield* call(work);
    return true;
  } catch (error) {
    if (!onError) {
      throw error;
    }
    yield* call(onError, error);
    return false;
  } finally {
    yield* put(clear());
  }
});
