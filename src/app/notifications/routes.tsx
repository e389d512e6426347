import {maybeGetHeaderWithName} from '#/components/headers/screenOptions';
import type {RouteName} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import type {NotificationPermissionStatus} from '#/platform/notificationPermission';

declare module '#/core/navigation' {
  interface RouteParams {
    /** Whatever else is given goes on to the screen that follows. */
    NotificationPrompt: {
      screen: RouteName;
      permission: NotificationPermissionStatus;
      [parameter: string]: unknown;
    };
  }
}

export const getNotificationRoutes = () => [
  {
    name: 'NotificationPrompt' as const,
    getComponent: () => require('./NotificationPromptScreen').NotificationPromptScreen,
    options: maybeGetHeaderWithName(translate('notifications_header')),
  },
];
