import {call, put, type SagaGenerator, wrapInTask} from './effects';

/** An action that sets and clears a busy mark, or one for each. */
export type LoadingFlag =
  | ((isSet: boolean) => {type: string})
  | readonly [set: () => {type: string}, clear: () => {type: string}];

/**
 * Holds a busy mark while the work runs, however that ends. `onError` gets what it throws, and the
 * answer is false then.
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
