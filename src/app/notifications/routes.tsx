import {type Route, route} from '#/components/headers/screenOptions';
import {laterStep} from '#/components/screens/laterStep';
import type {RouteName} from '#/core/navigation';
import type {NotificationPermissionStatus} from '#/platform/notificationPermission';
import {NotificationPromptScreen} from './NotificationPromptScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    /** Opens `screen` after the prompt, and passes on all other parameters to it. */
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
