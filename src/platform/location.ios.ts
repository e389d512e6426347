import {hasServicesEnabledAsync, requestForegroundPermissionsAsync} from 'expo-location';
import {LocationFailure, permissionDenied} from '#/platform/locationFailure';
import {readPosition} from '#/platform/readPosition';
import type {Position, PositionOptions} from './location';

export async function getGeolocationData(options: PositionOptions): Promise<Position> {
  // While the phone's location is off, iOS reports the permission as denied, but the app's settings can't
  // change that.
  if (!(await hasServicesEnabledAsync())) {
    throw new LocationFailure('POSITION_UNAVAILABLE', 'The location is off');
  }
  const {granted} = await requestForegroundPermissionsAsync();
  if (!granted) {
    throw permissionDenied();
  }
  return readPosition(options);
}
