import {getForegroundPermissionsAsync} from 'expo-location';
import {onReturn} from '#/platform/onReturn';

export const isLocationAllowed = async (): Promise<boolean> =>
  (await getForegroundPermissionsAsync()).granted;

/** Calls back when the user returns to the app, if it may now read their location. */
export const watchLocationPermission = (onAllowed: () => void): (() => void) =>
  onReturn(async () => {
    if (await isLocationAllowed()) {
      onAllowed();
    }
  });
