import {reportError} from '#/core/reportError';
import {
  type NotificationPermissionStatus,
  notificationPermission,
} from '#/platform/notificationPermission';

/** Returns the notification permission. If it can't be read, returns 'granted', so that no prompt opens. */
export async function checkNotificationPermission(): Promise<NotificationPermissionStatus> {
  try {
    return await notificationPermission.check();
  } catch (error) {
    reportError(error);
    return 'granted';
  }
}
