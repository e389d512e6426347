import {type LocationObject, watchPositionAsync} from 'expo-location';
import {RECENT_MS} from '#/platform/locationFailure';

export function watchPosition(onFound: () => void): () => void {
  const listener = ({timestamp}: LocationObject) => {
    // The first reported location may be out of date.
    if (Date.now() - timestamp < RECENT_MS) {
      onFound();
    }
  };
  const watching = watchPositionAsync({mayShowUserSettingsDialog: false}, listener).catch(
    () => null,
  );
  return () => watching.then(subscription => subscription?.remove());
}
