import {type Route, route} from '#/components/headers/screenOptions';
import {laterStep} from '#/components/screens/laterStep';
import type {RouteName} from '#/core/navigation';
import type {NotificationPermissionStatus} from '#/platform/notificationPermission';
import {NotificationPromptScreen} from './NotificationPromptScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    /** All other parameters are passed on to `screen`. */
    NotificationPrompt: {
      screen: RouteName;
      permission: NotificationPermissionStatus;
      [parameter: string]: unknown;
    };
  }
}

export const notificationRoutes: Route[] = [
  laterStep(route('NotificationPrompt', () => NotificationPromptScreen, 'notifications_header')),
];
