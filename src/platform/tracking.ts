export type TrackingPermissionStatus = 'undetermined' | 'granted' | 'denied';

/** Whether the app may track the user across other apps, and the id for it. A browser has none. */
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
