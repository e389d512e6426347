import {getForegroundPermissionsAsync} from 'expo-location';
import {onReturn} from '#/platform/onReturn';

export const isLocationAllowed = async (): Promise<boolean> =>
  (await getForegroundPermissionsAsync()).granted;

/** Calls `onAllowed` whenever the user returns to the app, if the app may read the location. */
export const watchLocationPermission = (onAllowed: () => void): (() => void) =>
  onReturn(async () => {
    if (await isLocationAllowed()) {
      onAllowed();
    }
  });
