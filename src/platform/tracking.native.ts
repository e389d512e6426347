import {
  getAdvertisingId,
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import type {TrackingPermissionStatus} from './tracking';

export const tracking = {
  checkPermission: async (): Promise<TrackingPermissionStatus> =>
    (await getTrackingPermissionsAsync()).status,

  requestPermission: async (): Promise<TrackingPermissionStatus> =>
    (await requestTrackingPermissionsAsync()).status,

  async getAdvertisingId(): Promise<string | null> {
    // Wait until the app is idle, because reading the id blocks JavaScript on Android.
    await new Promise(resolve => requestIdleCallback(resolve));
    try {
      const id = getAdvertisingId();
      // If the user has turned tracking off, the id consists of zeros.
      return id && /[1-9a-f]/i.test(id) ? id : null;
    } catch {
      return null;
    }
  },
};
