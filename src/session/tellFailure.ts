import {getErrorMessage, handleApiError, toApiError} from '#/api/requests';
import {put} from '#/core/effects';
import {type getCurrentScreen, isInFront} from '#/core/navigation';
import {duringSession} from './duringSession';

/**
 * Says why a form was not saved: there, or in an alert if the person has left it meanwhile. That also
 * says what it is about.
 */
export const tellFailure = (
  error: unknown,
  form: ReturnType<typeof getCurrentScreen>,
  setMessage: (message: string) => {type: string},
  about?: string,
) =>
  duringSession(function* () {
    if (isInFront(form)) {
      yield* put(setMessage(getErrorMessage(error)));
    } else {
      handleApiError(toApiError(error), about);
    }
  });
