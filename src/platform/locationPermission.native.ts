import {getForegroundPermissionsAsync} from 'expo-location';
import {AppState} from 'react-native';

/** Calls back when the person returns to the app, and it may know their location. */
export function watchLocationPermission(onAllowed: () => void): () => void {
  const subscription = AppState.addEventListener('change', async state => {
    if (state === 'active' && (await getForegroundPermissionsAsync()).granted) {
      onAllowed();
    }
  });
  return () => subscription.remove();
}
