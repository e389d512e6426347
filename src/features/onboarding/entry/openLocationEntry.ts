import {call} from '#/core/effects';
import {isRouteOpen, navigate, waitForNavigator} from '#/core/navigation';

/** Asks for the location, as the sign-in and home both do a moment before their navigator is ready. */
export function* openLocationEntry(leaving: unknown = null) {
  yield* call(waitForNavigator, leaving);
  if (!isRouteOpen('LocationEntry')) {
    navigate({routeName: 'LocationEntry'});
  }
}
