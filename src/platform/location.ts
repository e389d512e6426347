import {
  LocationFailure,
  type LocationFailureCode,
  POSITION_TIMEOUT_MS,
  permissionDenied,
  RECENT_MS,
} from '#/platform/locationFailure';

export interface Position {
  coords: {
    latitude: number;
    longitude: number;
    /** In metres, as is the accuracy. */
    altitude: number | null;
    accuracy: number | null;
  };
}

/** By the code of the browser's own error. */
const CODES: Record<number, LocationFailureCode> = {2: 'POSITION_UNAVAILABLE', 3: 'TIMEOUT'};

export interface PositionOptions {
  /** Whether the person waits for it, so that Android may ask them to turn the location on. */
  isAskedFor: boolean;
}

/** Where the device is. Asks for the permission when it has to; fails with a `LocationFailure`. */
export function getGeolocationData(_options: PositionOptions): Promise<Position> {
  return new Promise((resolve, reject) => {
    if (!navigator.geolocation) {
      reject(new LocationFailure('POSITION_UNAVAILABLE', 'This browser knows no position'));
      return;
    }
    navigator.geolocation.getCurrentPosition(
      ({coords: {latitude, longitude, altitude, accuracy}}) =>
        resolve({coords: {latitude, longitude, altitude, accuracy}}),
      ({code, message}) =>
        reject(CODES[code] ? new LocationFailure(CODES[code], message) : permissionDenied()),
      // Otherwise a browser that has just answered would wait until the device moves.
      {maximumAge: RECENT_MS, timeout: POSITION_TIMEOUT_MS},
    );
  });
}
