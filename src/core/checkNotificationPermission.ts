import {reportError} from '#/core/reportError';
import {
  type NotificationPermissionStatus,
  notificationPermission,
} from '#/platform/notificationPermission';

/** Whether to ask for notifications. Nothing else may fail because the phone doesn't tell. */
export async function checkNotificationPermission(): Promise<NotificationPermissionStatus> {
  try {
    return await notificationPermission.check();
  } catch (error) {
    reportError(error);
    return 'granted';
  }
}
