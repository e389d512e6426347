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
    /** In metres, like the accuracy. */
    altitude: number | null;
    accuracy: number | null;
  };
}

/** Maps the browser's error codes to those of the app. */
const CODES: Record<number, LocationFailureCode> = {2: 'POSITION_UNAVAILABLE', 3: 'TIMEOUT'};

export interface PositionOptions {
  /**
   * Whether Android may prompt the user to turn on its location services. True if the user waits for the
   * result.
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
        reject(CODES[code] ? new LocationFailure(CODES[code], message) : permissionDenied()),
      // Without `maximumAge`, a browser that has just returned a location may wait until the device moves.
      {maximumAge: RECENT_MS, timeout: POSITION_TIMEOUT_MS},
    );
  });
}
