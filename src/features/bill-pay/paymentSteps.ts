import {createScreenStep, getErrorMessage} from '#/api/requests';
import {call, put, race, take} from '#/core/effects';
import {screenIsClosed} from '#/core/screenIsLeft';
import {clearErrorMessage} from '#/session/signed-out/actions';
import * as actions from './actions';

export function* showMessage(error: unknown) {
  yield* put(actions.updateErrorMessage(getErrorMessage(error)));
}

export const busyMark = [
  actions.startBlockingNetworkRequest,
  actions.finishBlockingNetworkRequest,
] as const;

/** Work that the payment screen waits for, and on which a failure is told. */
export const withBusyMark = createScreenStep({
  mark: busyMark,
  clearMessage: clearErrorMessage,
  setMessage: actions.updateErrorMessage,
});

/** Ends when the person closes the payment, goes on to another bill, or wants this one otherwise. */
export function* billIsLeft() {
  yield* race([
    take([actions.updateSelectedProduct, actions.clearBillState, actions.changeTerms]),
    call(screenIsClosed),
  ]);
}
