import {call, join, race, type SagaGenerator, spawn} from './effects';
import {type BusyMark, whileMarked} from './whileMarked';

/**
 * Does what the person has asked for and waits for. Once they have left, they can go on with something
 * else, though the same step asks for it: the mark ends, and the work comes to its end behind them.
 */
export const whileAwaited = (
  mark: BusyMark,
  work: () => Generator,
  tellFailure: (error: unknown) => Generator,
  hasLeft: () => Generator,
): SagaGenerator<boolean> =>
  whileMarked(mark, function* () {
    const task = yield* spawn(function* () {
      try {
        yield* call(work);
      } catch (error) {
        yield* call(tellFailure, error);
      }
    });
    yield* race([join(task), call(hasLeft)]);
  });
