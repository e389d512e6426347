import {call} from '#/core/effects';
import {isRouteOpen, navigate, waitForNavigator} from '#/core/navigation';

/**
 * Opens `LocationEntry` as soon as a navigator is ready. `leaving` is the navigator that is being
 * replaced.
 */
export function* openLocationEntry(leaving: unknown = null) {
  yield* call(waitForNavigator, leaving);
  if (!isRouteOpen('LocationEntry')) {
    navigate({routeName: 'LocationEntry'});
  }
}
