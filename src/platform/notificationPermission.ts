export type NotificationPermissionStatus = 'granted' | 'denied' | 'blocked';

/**
 * The permission to post notifications, for which newer versions of Android ask at the moment when
 * it matters. Elsewhere nobody is asked here.
 */
export const notificationPermission = {
  /** Whether this system asks the person at all. */
  isNeeded: () => false,

  /** "blocked" when only the system's settings can give it. */
  async check(): Promise<NotificationPermissionStatus> {
    return 'granted';
  },

  async request(): Promise<NotificationPermissionStatus> {
    return 'granted';
  },
};
