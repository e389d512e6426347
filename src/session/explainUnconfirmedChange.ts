import {ApiError, isOutcomeUnknown} from '#/api/errors';
import {toApiError} from '#/api/requests';
import type {TranslationKey} from '#/localisation/i18n';

/**
 * If the outcome of a change is unknown, returns an error with a text that explains this. Otherwise returns the
 * same error.
 */
export const explainUnconfirmedChange = (error: unknown, textKey: TranslationKey): unknown =>
  isOutcomeUnknown(toApiError(error))
    ? new ApiError('Unconfirmed change', true, undefined, undefined, textKey)
    : error;
