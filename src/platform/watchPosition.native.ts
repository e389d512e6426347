import {type LocationObject, watchPositionAsync} from 'expo-location';
import {MAX_LOCATION_AGE_MS} from '#/platform/locationFailure';

export function watchPosition(onFound: () => void): () => void {
  const listener = ({timestamp}: LocationObject) => {
    // The first location that the phone reports may be an old one.
    if (Date.now() - timestamp < MAX_LOCATION_AGE_MS) {
      onFound();
    }
  };
  const watching = watchPositionAsync({mayShowUserSettingsDialog: false}, listener).catch(
    () => null,
  );
  return () => watching.then(subscription => subscription?.remove());
}
