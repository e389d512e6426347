import {call} from '#/core/effects';
import {isRouteOpen, navigate, waitForNavigator} from '#/core/navigation';

/** Opens `LocationEntry` as soon as a navigator other than `leaving` is on screen. */
export function* openLocationEntry(leaving: unknown = null) {
  yield* call(waitForNavigator, leaving);
  if (!isRouteOpen('LocationEntry')) {
    navigate({routeName: 'LocationEntry'});
  }
}
