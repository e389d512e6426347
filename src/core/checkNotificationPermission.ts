import {reportError} from '#/core/reportError';
import {
  type NotificationPermissionStatus,
  notificationPermission,
} from '#/platform/notificationPermission';

/**
 * Returns the notification permission. If reading it fails, returns 'granted', so that the caller continues.
 */
export async function checkNotificationPermission(): Promise<NotificationPermissionStatus> {
  try {
    return await notificationPermission.check();
  } catch (error) {
    reportError(error);
    return 'granted';
  }
}
