import {takeEvery} from '#/core/effects';
import {isTypingPin} from '#/session/handover';

/** Gets the home screen ready while the PIN is typed. Should its script not come now, it comes with home. */
export const prepareHome = (): Promise<void> =>
  import('./prepareHome').then(home => home.prepareHome()).catch(() => {});

export function* watchTypedPin() {
  yield* takeEvery(isTypingPin, prepareHome);
}
