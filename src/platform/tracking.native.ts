import {requireOptionalNativeModule} from 'expo';
import {
  getAdvertisingId,
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import type {TrackingPermissionStatus} from './tracking';

interface AdvertisingId {
  read(): Promise<string>;
}

/** Only exists on Android. */
const nativeModule = requireOptionalNativeModule<AdvertisingId>('AdvertisingId');

export const tracking = {
  checkPermission: async (): Promise<TrackingPermissionStatus> =>
    (await getTrackingPermissionsAsync()).status,

  requestPermission: async (): Promise<TrackingPermissionStatus> =>
    (await requestTrackingPermissionsAsync()).status,

  async getAdvertisingId(): Promise<string | null> {
    try {
      const id = nativeModule ? await nativeModule.read() : getAdvertisingId();
      // If the user has turned tracking off, the id consists of zeros.
      return id && /[1-9a-f]/i.test(id) ? id : null;
    } catch {
      return null;
    }
  },
};
