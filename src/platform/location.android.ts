import {PermissionsAndroid} from 'react-native';
import {permissionDenied} from '#/platform/locationFailure';
import {promptInTurn} from '#/platform/promptInTurn';
import {readPosition} from '#/platform/readPosition';
import type {Position, PositionOptions} from './location';

const {ACCESS_COARSE_LOCATION} = PermissionsAndroid.PERMISSIONS;

/**
 * Requests only the approximate location, because Google's app store doesn't let loan apps request the exact
 * one.
 */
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
