import {checkNotificationPermission} from '#/core/checkNotificationPermission';
import {call} from '#/core/effects';
import {
  navigate,
  navigateByName,
  openBelowNextScreen,
  type RouteName,
  type RouteParams,
} from '#/core/navigation';

/**
 * Opens the receipt of a signed loan. If the app can still request the permission to send notifications, that
 * prompt opens first. Going back from the receipt leads home, so that the loan can't be signed again.
 */
export function* openSuccessScreen<Name extends RouteName>(
  screen: Name,
  params: RouteParams[Name] & object,
) {
  const permission = yield* call(checkNotificationPermission);
  openBelowNextScreen('Home');
  if (permission === 'denied') {
    openBelowNextScreen(screen, params);
    navigate({routeName: 'NotificationPrompt', params: {...params, screen, permission}});
  } else {
    navigateByName(screen, params);
  }
}
