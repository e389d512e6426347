export type NotificationPermissionStatus = 'granted' | 'denied' | 'blocked';

/**
 * Android's permission to show notifications, which newer versions require the app to request. On other
 * systems it always counts as granted.
 */
export const notificationPermission = {
  /** "blocked" means that the permission can only be given in the phone's settings. */
  async check(): Promise<NotificationPermissionStatus> {
    return 'granted';
  },

  async request(): Promise<NotificationPermissionStatus> {
    return 'granted';
  },
};
