import {call} from '#/core/effects';
import {isRouteOpen, navigate, waitForNavigator} from '#/core/navigation';

/** Waits until a navigator other than `leaving` is on screen, and opens `LocationEntry` there. */
export function* openLocationEntry(leaving: unknown = null) {
  yield* call(waitForNavigator, leaving);
  if (!isRouteOpen('LocationEntry')) {
    navigate({routeName: 'LocationEntry'});
  }
}
