import {takeEvery} from '#/core/effects';
import {isTypingPin} from '#/session/handover';

/** Prepares home while the PIN is typed. If its script fails to load now, home loads it. */
export const prepareHome = (): Promise<void> =>
  import('./prepareHome').then(home => home.prepareHome()).catch(() => {});

export function* watchTypedPin() {
  yield* takeEvery(isTypingPin, prepareHome);
}
