import {
  LocationFailure,
  type LocationFailureCode,
  MAX_LOCATION_AGE_MS,
  POSITION_TIMEOUT_MS,
  permissionDenied,
} from '#/platform/locationFailure';

export interface Position {
  coords: {
    latitude: number;
    longitude: number;
    /** In metres, like the accuracy. */
    altitude: number | null;
    accuracy: number | null;
  };
}

/** Maps the browser's error codes to those of the app. */
const FAILURE_CODES: Record<number, LocationFailureCode> = {
  2: 'POSITION_UNAVAILABLE',
  3: 'TIMEOUT',
};

export interface PositionOptions {
  /**
   * True if Android may prompt the user to turn on location services. Only set this while the user waits for
   * the location.
   */
  canPromptUser: boolean;
}

/** Returns the device's location. Requests permission if necessary. Throws a `LocationFailure`. */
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
        reject(
          FAILURE_CODES[code]
            ? new LocationFailure(FAILURE_CODES[code], message)
            : permissionDenied(),
        ),
      // Without `maximumAge`, a browser that has just returned a location may wait until the device moves.
      {maximumAge: MAX_LOCATION_AGE_MS, timeout: POSITION_TIMEOUT_MS},
    );
  });
}
