export type LocationFailureCode = 'PERMISSION_DENIED' | 'POSITION_UNAVAILABLE' | 'TIMEOUT';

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
