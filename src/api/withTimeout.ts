import {NoResponseError} from '#/api/errors';
import {call, delay, race, type SagaGenerator} from '#/core/effects';

/** Runs `work`. Throws a `NoResponseError` if that takes longer than `timeMs`. */
export function* withTimeout<Result>(
  timeMs: number,
  work: () => SagaGenerator<Result>,
): SagaGenerator<Result> {
  const {result, isLate} = yield* race({result: call(work), isLate: delay(timeMs)});
  if (isLate) {
    throw new NoResponseError();
  }
  return result as Result;
}
