import {NoResponseError} from '#/api/errors';
import {delay, type SagaGenerator} from '#/core/effects';

/** An answer that takes longer may never come. */
export const LONGEST_SILENCE_MS = 15_000;

/**
 * Fails as if the connection were lost. Race it with a step that changes nothing yet: the person hears
 * something in time, and can ask again.
 */
export function* noAnswer(): SagaGenerator<never> {
  yield* delay(LONGEST_SILENCE_MS);
  throw new NoResponseError();
}
