import {requestForegroundPermissionsAsync} from 'expo-location';
import {permissionDenied} from '#/platform/locationFailure';
import {readPosition} from '#/platform/readPosition';
import type {Position} from './location';

export async function getGeolocationData(): Promise<Position> {
  const {granted} = await requestForegroundPermissionsAsync();
  if (!granted) {
    throw permissionDenied();
  }
  return readPosition();
}
