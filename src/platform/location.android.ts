import {PermissionsAndroid} from 'react-native';
import {permissionDenied} from '#/platform/locationFailure';
import {readPosition} from '#/platform/readPosition';
import type {Position} from './location';

const {ACCESS_COARSE_LOCATION, ACCESS_FINE_LOCATION} = PermissionsAndroid.PERMISSIONS;

/** Only asks for the approximate location, but uses the exact one if that is already allowed. */
export async function getGeolocationData(): Promise<Position> {
  const isAllowed =
    (await PermissionsAndroid.check(ACCESS_FINE_LOCATION)) ||
    (await PermissionsAndroid.check(ACCESS_COARSE_LOCATION)) ||
    (await PermissionsAndroid.request(ACCESS_COARSE_LOCATION)) === 'granted';
  if (!isAllowed) {
    throw permissionDenied();
  }
  return readPosition();
}
