export type TrackingPermissionStatus = 'undetermined' | 'granted' | 'denied';

/**
 * The permission to track the user across other apps, and the advertising id for it. A browser has neither.
 */
export const tracking = {
  async checkPermission(): Promise<TrackingPermissionStatus> {
    return 'denied';
  },

  async requestPermission(): Promise<TrackingPermissionStatus> {
    return 'denied';
  },

  async getAdvertisingId(): Promise<string | null> {
    return null;
  },
};
