import {PermissionsAndroid} from 'react-native';
import {permissionDenied} from '#/platform/locationFailure';
import {promptInTurn} from '#/platform/promptInTurn';
import {readPosition} from '#/platform/readPosition';
import type {Position, PositionOptions} from './location';

const {ACCESS_COARSE_LOCATION} = PermissionsAndroid.PERMISSIONS;

/** An app for loans may only ask for the approximate location. */
export async function getGeolocationData(options: PositionOptions): Promise<Position> {
  const isAllowed =
    (await PermissionsAndroid.check(ACCESS_COARSE_LOCATION)) ||
    (await promptInTurn(ACCESS_COARSE_LOCATION, () =>
      PermissionsAndroid.request(ACCESS_COARSE_LOCATION),
    )) === 'granted';
  if (!isAllowed) {
    throw permissionDenied();
  }
  return readPosition(options);
}
