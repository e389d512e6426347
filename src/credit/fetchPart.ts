import {readFailure} from '#/api/requests';
import {call, put, type SagaGenerator} from '#/core/effects';
import * as actions from './actions';

/**
 * Fetches a record. An error is stored in `fetchErrors`, not in `errorMessage`, which is about what the user
 * is doing. Returns false after an error.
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
