import {all, call} from '#/core/effects';
import {watchUnconfirmed} from '#/credit/pending-operations/watchUnconfirmed';
import {cancellationSaga} from './cancellationSaga';
import {cardSaga} from './cardSaga';
import {confirmationSaga} from './confirmationSaga';
import {merchantSaga} from './merchantSaga';
import {planSaga} from './planSaga';
import {purchases} from './purchases';
import {refundSaga} from './refundSaga';

/** All steps of a purchase with a one-time card, from opening the merchant to getting the card. */
export function* ottSaga() {
  yield* all([
    call(merchantSaga),
    call(planSaga),
    call(confirmationSaga),
    call(cardSaga),
    call(cancellationSaga),
    call(refundSaga),
    call(watchUnconfirmed, purchases),
  ]);
}
