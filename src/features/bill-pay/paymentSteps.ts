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

/** Waits until the user closes the payment, opens another bill, or changes the account or the terms. */
export function* untilBillLeft() {
  yield* race([
    take([actions.updateSelectedProduct, actions.clearBillState, actions.changeTerms]),
    call(untilScreenClosed),
  ]);
}
