import {RECENT_MS} from '#/platform/locationFailure';

/** Calls back when the device finds its location. Never prompts the user. */
export function watchPosition(onFound: () => void): () => void {
  const {geolocation} = navigator;
  const watch = geolocation?.watchPosition(onFound, undefined, {maximumAge: RECENT_MS});
  return () => geolocation?.clearWatch(watch);
}
