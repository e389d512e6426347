export type NotificationPermissionStatus = 'granted' | 'denied' | 'blocked';

/** The permission to post notifications, where the system asks for one. A browser gets none. */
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

  /** Opens the app's page in the system's settings. */
  async openSettings(): Promise<void> {},
};
