import {readFailure} from '#/api/requests';
import {call, put, type SagaGenerator} from '#/core/effects';
import * as actions from './actions';

/**
 * Fetches a record, and stores an error in `fetchErrors`. Returns false after an error. `errorMessage` isn't
 * used, because it is for actions that the user has started.
 */
export function* fetchPart(
  record: keyof actions.FetchErrors,
  work: () => Generator,
): SagaGenerator<boolean> {
  try {
    yield* call(work);
    yield* put(actions.setFetchError({record}));
    return true;
  } catch (error) {
    yield* put(actions.setFetchError({record, failure: readFailure(error)}));
    return false;
  }
}
