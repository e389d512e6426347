import {PermissionsAndroid} from 'react-native';
import {permissionDenied} from '#/platform/locationFailure';
import {readPosition} from '#/platform/readPosition';
import type {Position} from './location';

const {ACCESS_COARSE_LOCATION, ACCESS_FINE_LOCATION} = PermissionsAndroid.PERMISSIONS;

/** A rough position is asked for. An exact one is taken where it is allowed already. */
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
