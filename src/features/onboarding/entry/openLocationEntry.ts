import {call} from '#/core/effects';
import {navigate, navigationRef, waitForNavigator} from '#/core/navigation';

/** The navigator in which the screen was opened last. Each sign-in and each unlocking creates a new one. */
let lastNavigator: unknown = null;

/**
 * Waits until a navigator other than `leaving` is on screen, and opens `LocationEntry` there. After a sign-in, both
 * the sign-in and the home screen call this function, but the screen only opens once.
 */
export function* openLocationEntry(leaving: unknown = null) {
  yield* call(waitForNavigator, leaving);
  const navigator = navigationRef.current;
  if (navigator !== lastNavigator && navigate({routeName: 'LocationEntry'})) {
    lastNavigator = navigator;
  }
}
