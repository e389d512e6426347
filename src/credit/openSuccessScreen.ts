import {call} from '#/core/effects';
import {navigate, navigateByName, type RouteName, type RouteParams} from '#/core/navigation';
import {notificationPermission} from '#/platform/notificationPermission';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';

/**
 * Tells of a loan that was made, and asks on the way whether the person may be notified. The form
 * is left behind: who goes back from here is at home, and signs nothing again.
 */
export function* openSuccessScreen<Name extends RouteName>(
  screen: Name,
  params: RouteParams[Name] & object,
) {
  yield* call(untilUnlocked);
  const permission = yield* call(notificationPermission.check);
  navigate({routeName: 'Home'});
  if (permission === 'denied') {
    navigate({routeName: 'NotificationPrompt', params: {...params, screen, permission}});
  } else {
    navigateByName(screen, params);
  }
}
