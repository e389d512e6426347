export type LocationFailureCode = 'PERMISSION_DENIED' | 'POSITION_UNAVAILABLE' | 'TIMEOUT';

/** How long to wait for a location, because some devices neither find one indoors nor give up. */
export const POSITION_TIMEOUT_MS = 15_000;

/** A location that is no older than this is used without a new search. */
export const RECENT_MS = 60_000;

/** The reason why the device's location is unknown. */
export class LocationFailure extends Error {
  constructor(
    readonly code: LocationFailureCode,
    message: string,
  ) {
    super(message);
  }
}

export const permissionDenied = () => new LocationFailure('PERMISSION_DENIED', 'Permission denied');
