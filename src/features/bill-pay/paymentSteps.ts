import {createScreenStep, getErrorMessage} from '#/api/requests';
import {put} from '#/core/effects';
import {clearErrorMessage} from '#/session/signed-out/actions';
import * as actions from './actions';

export function* showMessage(error: unknown) {
  yield* put(actions.updateErrorMessage(getErrorMessage(error)));
}

/** Work that the payment screen waits for, and on which a failure is told. */
export const withBusyMark = createScreenStep({
  mark: [actions.startBlockingNetworkRequest, actions.finishBlockingNetworkRequest],
  clearMessage: clearErrorMessage,
  setMessage: actions.updateErrorMessage,
});
