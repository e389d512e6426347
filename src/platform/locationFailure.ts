export type LocationFailureCode = 'PERMISSION_DENIED' | 'POSITION_UNAVAILABLE' | 'TIMEOUT';

/** How long to wait for a location. Indoors, some devices neither find it nor give up. */
export const POSITION_TIMEOUT_MS = 15_000;

/** A location of the last minute needn't be looked for again. */
export const RECENT_MS = 60_000;

/** Why there is no position. */
export class LocationFailure extends Error {
  constructor(
    readonly code: LocationFailureCode,
    message: string,
  ) {
    super(message);
  }
}

export const permissionDenied = () => new LocationFailure('PERMISSION_DENIED', 'Permission denied');
