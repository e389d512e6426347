import {getErrorMessage} from '#/api/requests';
import {call, put} from '#/core/effects';
import {clearErrorMessage} from '#/session/signed-out/actions';
import * as actions from './actions';

export function* showMessage(error: unknown) {
  yield* put(actions.updateErrorMessage(getErrorMessage(error)));
}

/** Work that the payment screen waits for, and on which a failure is told. */
export function* withBusyMark(
  work: () => Generator,
  tellFailure: (error: unknown) => Generator = showMessage,
) {
  yield* put(actions.startBlockingNetworkRequest());
  yield* put(clearErrorMessage());
  try {
    yield* call(work);
  } catch (error) {
    yield* call(tellFailure, error);
  } finally {
    yield* put(actions.finishBlockingNetworkRequest());
  }
}
