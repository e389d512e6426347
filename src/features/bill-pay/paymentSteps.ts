import {readFailure} from '#/api/requests';
import {call, put, race, take} from '#/core/effects';
import {untilScreenClosed} from '#/core/untilScreenLeft';
import * as actions from './actions';

export function* showMessage(error: unknown) {
  yield* put(actions.updateErrorMessage(readFailure(error)));
}

export const loadingFlag = [
  actions.startBlockingNetworkRequest,
  actions.finishBlockingNetworkRequest,
] as const;

/** Ends when the person closes the payment, goes on to another bill, or wants this one otherwise. */
export function* billIsLeft() {
  yield* race([
    take([actions.updateSelectedProduct, actions.clearBillState, actions.changeTerms]),
    call(untilScreenClosed),
  ]);
}
