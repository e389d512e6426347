export type LocationFailureCode = 'PERMISSION_DENIED' | 'POSITION_UNAVAILABLE' | 'TIMEOUT';

/** The time limit for finding a location. Some devices would otherwise search forever indoors. */
export const POSITION_TIMEOUT_MS = 15_000;

/**
 * The maximum age of a location that the app accepts. If the last one is older, the device searches again.
 */
export const MAX_LOCATION_AGE_MS = 60_000;

export class LocationFailure extends Error {
  constructor(
    readonly code: LocationFailureCode,
    message: string,
  ) {
    super(message);
  }
}

export const permissionDenied = () => new LocationFailure('PERMISSION_DENIED', 'Permission denied');
