import {readFailure} from '#/api/requests';
import {call, put, type SagaGenerator} from '#/core/effects';
import * as actions from './actions';

export const loadingFlag = [
  actions.startBlockingNetworkRequest,
  actions.finishBlockingNetworkRequest,
] as const;

/** Fetches a part of a record. Its failure says nothing about what the person does meanwhile. */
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
