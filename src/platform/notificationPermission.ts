export type NotificationPermissionStatus = 'granted' | 'denied' | 'blocked';

/**
 * The permission to show notifications, which Android requires since version 13. On other systems, it always
 * counts as granted.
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
