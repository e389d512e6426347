import {PermissionsAndroid} from 'react-native';
import {askInTurn} from '#/platform/askInTurn';
import {permissionDenied} from '#/platform/locationFailure';
import {readPosition} from '#/platform/readPosition';
import type {Position, PositionOptions} from './location';

const {ACCESS_COARSE_LOCATION} = PermissionsAndroid.PERMISSIONS;

/** An app for loans may only ask for the approximate location. */
export async function getGeolocationData(options: PositionOptions): Promise<Position> {
  const isAllowed =
    (await PermissionsAndroid.check(ACCESS_COARSE_LOCATION)) ||
    (await askInTurn(ACCESS_COARSE_LOCATION, () =>
      PermissionsAndroid.request(ACCESS_COARSE_LOCATION),
    )) === 'granted';
  if (!isAllowed) {
    throw permissionDenied();
  }
  return readPosition(options);
}
