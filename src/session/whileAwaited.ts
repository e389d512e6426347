import {call, join, race, type SagaGenerator, spawn} from '#/core/effects';
import {type BusyMark, whileMarked} from '#/core/whileMarked';
import {duringSession} from './duringSession';

/**
 * Does what the person has asked for, and holds a busy mark while they wait for it. Once `hasLeft`
 * ends they don't: the work comes to its end behind them, and the same step can be asked for anew.
 */
export const whileAwaited = (
  mark: BusyMark,
  work: () => Generator,
  tellFailure: (error: unknown) => unknown,
  hasLeft: () => Generator,
): SagaGenerator<boolean> =>
  whileMarked(mark, function* () {
    const task = yield* spawn(function* () {
      try {
        yield* duringSession(work);
      } catch (error) {
        yield* call(tellFailure, error);
      }
    });
    yield* race([join(task), call(hasLeft)]);
  });
