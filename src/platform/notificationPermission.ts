export type NotificationPermissionStatus = 'granted' | 'denied' | 'blocked';

/**
 * The permission to show notifications. Newer versions of Android require the app to ask for it at
 * a suitable moment. Nothing is asked here on other systems.
 */
export const notificationPermission = {
  /** "blocked" when only the system's settings can give it. */
  async check(): Promise<NotificationPermissionStatus> {
    return 'granted';
  },

  async request(): Promise<NotificationPermissionStatus> {
    return 'granted';
  },
};
