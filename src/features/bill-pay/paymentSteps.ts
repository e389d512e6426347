import {getErrorMessage} from '#/api/requests';
import {call, put} from '#/core/effects';
import {clearErrorMessage} from '#/session/signed-out/actions';
import * as actions from './actions';

export function* showMessage(error: unknown) {
  yield* put(actions.updateErrorMessage(getErrorMessage(error)));
}

/** Runs work that the payment screen waits for. The screen shows its error. */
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
