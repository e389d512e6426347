import {getForegroundPermissionsAsync} from 'expo-location';
import {AppState} from 'react-native';

/** Calls back when the user returns to the app and has allowed access to their location. */
export function watchLocationPermission(onAllowed: () => void): () => void {
  const subscription = AppState.addEventListener('change', async state => {
    if (state === 'active' && (await getForegroundPermissionsAsync()).granted) {
      onAllowed();
    }
  });
  return () => subscription.remove();
}
