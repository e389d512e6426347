import {type LocationObject, watchPositionAsync} from 'expo-location';
import {RECENT_MS} from '#/platform/locationFailure';

export function watchPosition(onFound: () => void): () => void {
  // The first may be an old one.
  const tell = ({timestamp}: LocationObject) => {
    if (Date.now() - timestamp < RECENT_MS) {
      onFound();
    }
  };
  const watching = watchPositionAsync({mayShowUserSettingsDialog: false}, tell).catch(() => null);
  return () => watching.then(subscription => subscription?.remove());
}
