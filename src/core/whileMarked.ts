import {call, put, type SagaGenerator} from './effects';

/** An action that sets and clears a busy mark, or one for each. */
type BusyMark =
  | ((isSet: boolean) => {type: string})
  | readonly [set: () => {type: string}, clear: () => {type: string}];

/** Holds a busy mark while the work runs, however that ends. */
export function* whileMarked(mark: BusyMark, work: () => Generator): SagaGenerator<void> {
  const [set, clear] = typeof mark === 'function' ? [() => mark(true), () => mark(false)] : mark;
  yield* put(set());
  try {
    yield* call(work);
  } finally {
    yield* put(clear());
  }
}
