import {getErrorMessage, handleApiError, toApiError} from '#/api/requests';
import {put} from '#/core/effects';
import {type getCurrentScreen, isInFront} from '#/core/navigation';

/**
 * Says why a form was not saved: there, or in an alert if the person has left it meanwhile. That also
 * says what it is about.
 */
export function* tellFailure(
  error: unknown,
  form: ReturnType<typeof getCurrentScreen>,
  setMessage: (message: string) => {type: string},
  about?: string,
) {
  if (isInFront(form)) {
    yield* put(setMessage(getErrorMessage(error)));
  } else {
    handleApiError(toApiError(error), about);
  }
}
