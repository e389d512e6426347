import {
  enableNetworkProviderAsync,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
} from 'expo-location';
import {
  LocationFailure,
  MAX_LOCATION_AGE_MS,
  POSITION_TIMEOUT_MS,
} from '#/platform/locationFailure';
import type {Position, PositionOptions} from './location';

const rejectAfterTimeout = () =>
  new Promise<never>((_, reject) => {
    const failure = new LocationFailure('TIMEOUT', 'The position took too long');
    setTimeout(() => reject(failure), POSITION_TIMEOUT_MS);
  });

async function findPosition(canPromptUser: boolean) {
  if (canPromptUser) {
    // Android may prompt the user to turn on location services. The timeout starts after the user's response.
    await enableNetworkProviderAsync();
  }
  return Promise.race([
    getCurrentPositionAsync({mayShowUserSettingsDialog: false}),
    rejectAfterTimeout(),
  ]);
}

/** Returns the phone's location. The user must have granted the permission before. */
export async function readPosition({canPromptUser}: PositionOptions): Promise<Position> {
  try {
    const {coords} =
      (await getLastKnownPositionAsync({maxAge: MAX_LOCATION_AGE_MS})) ??
      (await findPosition(canPromptUser));
    const {latitude, longitude, altitude, accuracy} = coords;
    return {coords: {latitude, longitude, altitude, accuracy}};
  } catch (error) {
    throw error instanceof LocationFailure
      ? error
      : new LocationFailure('POSITION_UNAVAILABLE', String(error));
  }
}
