import {ApiError, isOutcomeUnknown} from '#/api/errors';
import {toApiError} from '#/api/requests';

/**
 * If the outcome of a PIN change is unknown, returns an error that explains this. Otherwise returns the same
 * error.
 */
export const explainUnconfirmedPin = (error: unknown): unknown =>
  isOutcomeUnknown(toApiError(error))
    ? new ApiError('Unconfirmed PIN change', true, undefined, undefined, 'pin_entry_update_unclear')
    : error;
