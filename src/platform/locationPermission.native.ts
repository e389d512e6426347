import {getForegroundPermissionsAsync} from 'expo-location';
import {AppState} from 'react-native';

export const isLocationAllowed = async (): Promise<boolean> =>
  (await getForegroundPermissionsAsync()).granted;

/** Calls back when the user returns to the app and has allowed access to their location. */
export function watchLocationPermission(onAllowed: () => void): () => void {
  const subscription = AppState.addEventListener('change', async state => {
    if (state === 'active' && (await isLocationAllowed())) {
      onAllowed();
    }
  });
  return () => subscription.remove();
}
