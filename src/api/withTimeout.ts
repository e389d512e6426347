import {NoResponseError} from '#/api/errors';
import {call, delay, race, type SagaGenerator} from '#/core/effects';

/** Does something that needs the back end. An answer that takes longer counts as lost. */
export function* withTimeout<Data>(
  timeMs: number,
  work: () => SagaGenerator<Data>,
): SagaGenerator<Data> {
  const {answer, isLate} = yield* race({answer: call(work), isLate: delay(timeMs)});
  if (isLate) {
    throw new NoResponseError();
  }
  return answer as Data;
}
