import {createScreenStep, readFailure} from '#/api/requests';
import {call, put, type SagaGenerator} from '#/core/effects';
import * as actions from './actions';

/** What the person has asked for and waits for. Their screen tells why it failed. */
export const withBusyMark = createScreenStep({
  mark: [actions.startBlockingNetworkRequest, actions.finishBlockingNetworkRequest],
  clearMessage: actions.clearErrorMessage,
  setMessage: actions.setErrorMessage,
});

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
