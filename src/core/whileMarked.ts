import {call, put, type SagaGenerator} from './effects';

/** Holds a busy mark while the work runs, however that ends. */
export function* whileMarked(
  setMark: (isSet: boolean) => {type: string},
  work: () => Generator,
): SagaGenerator<void> {
  yield* put(setMark(true));
  try {
    yield* call(work);
  } finally {
    yield* put(setMark(false));
  }
}
