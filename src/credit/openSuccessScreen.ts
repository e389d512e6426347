import {checkNotificationPermission} from '#/core/checkNotificationPermission';
import {call} from '#/core/effects';
import {
  layUnderneath,
  navigate,
  navigateByName,
  type RouteName,
  type RouteParams,
} from '#/core/navigation';

/**
 * Confirms a loan that was made. If the permission to send notifications is still to be asked for, that
 * question lies on top, and whatever they answer, people come to the receipt. From there, going back
 * must lead home, not to a form that could be signed again.
 */
export function* openSuccessScreen<Name extends RouteName>(
  screen: Name,
  params: RouteParams[Name] & object,
) {
  const permission = yield* call(checkNotificationPermission);
  layUnderneath('Home');
  if (permission === 'denied') {
    layUnderneath(screen, params);
    navigate({routeName: 'NotificationPrompt', params: {...params, screen, permission}});
  } else {
    navigateByName(screen, params);
  }
}
