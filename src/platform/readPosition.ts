import {getCurrentPositionAsync} from 'expo-location';
import {LocationFailure} from '#/platform/locationFailure';
import type {Position} from './location';

/** Where a phone is that may tell it. */
export async function readPosition(): Promise<Position> {
  try {
    const {coords} = await getCurrentPositionAsync();
    const {latitude, longitude, altitude, accuracy} = coords;
    return {coords: {latitude, longitude, altitude, accuracy}};
  } catch (error) {
    throw new LocationFailure('POSITION_UNAVAILABLE', String(error));
  }
}
