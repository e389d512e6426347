import {MAX_LOCATION_AGE_MS} from '#/platform/locationFailure';

/** Calls `onFound` when the device finds its location. Never prompts the user. */
export function watchPosition(onFound: () => void): () => void {
  const {geolocation} = navigator;
  const watch = geolocation?.watchPosition(onFound, undefined, {maximumAge: MAX_LOCATION_AGE_MS});
  return () => geolocation?.clearWatch(watch);
}
