import {requestForegroundPermissionsAsync} from 'expo-location';
import {permissionDenied} from '#/platform/locationFailure';
import {readPosition} from '#/platform/readPosition';
import type {Position, PositionOptions} from './location';

export async function getGeolocationData(options: PositionOptions): Promise<Position> {
  const {granted} = await requestForegroundPermissionsAsync();
  if (!granted) {
    throw permissionDenied();
  }
  return readPosition(options);
}
