import {getCurrentPositionAsync, requestForegroundPermissionsAsync} from 'expo-location';
import {PermissionsAndroid, Platform} from 'react-native';
import {LocationFailure, permissionDenied} from '#/platform/locationFailure';
import type {Position} from './location';

const {ACCESS_COARSE_LOCATION, ACCESS_FINE_LOCATION} = PermissionsAndroid.PERMISSIONS;

/** On Android the rough position is asked for, and an exact one taken where it is allowed already. */
async function isAllowed(): Promise<boolean> {
  if (Platform.OS !== 'android') {
    return (await requestForegroundPermissionsAsync()).granted;
  }
  return (
    (await PermissionsAndroid.check(ACCESS_FINE_LOCATION)) ||
    (await PermissionsAndroid.check(ACCESS_COARSE_LOCATION)) ||
    (await PermissionsAndroid.request(ACCESS_COARSE_LOCATION)) === 'granted'
  );
}

export async function getGeolocationData(): Promise<Position> {
  if (!(await isAllowed())) {
    throw permissionDenied();
  }
  try {
    const {coords} = await getCurrentPositionAsync();
    const {latitude, longitude, altitude, accuracy} = coords;
    return {coords: {latitude, longitude, altitude, accuracy}};
  } catch (error) {
    throw new LocationFailure('POSITION_UNAVAILABLE', String(error));
  }
}
