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
    // Android blocks JavaScript until it has found the id.
    await new Promise(resolve => requestIdleCallback(resolve));
    try {
      const id = getAdvertisingId();
      // Somebody who has turned tracking off has an id of nothing but zeros.
      return id && /[1-9a-f]/i.test(id) ? id : null;
    } catch {
      return null;
    }
  },
};
