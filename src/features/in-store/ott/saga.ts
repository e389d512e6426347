import {all, call} from '#/core/effects';
import {confirmationSaga} from './confirmationSaga';
import {merchantSaga} from './merchantSaga';
import {planSaga} from './planSaga';

/** A purchase with a one-time card, from the merchant to the card. */
export function* ottSaga() {
  yield* all([call(merchantSaga), call(planSaga), call(confirmationSaga)]);
}
