import {all, call} from '#/core/effects';
import {watchUnconfirmed} from '#/credit/pending-operations/watchUnconfirmed';
import {cardControlsSaga} from './cardControlsSaga';
import {cardRequests} from './cardRequests';
import {creationSaga} from './creationSaga';
import {dataSaga} from './dataSaga';
import {financingSaga} from './financingSaga';
import {physicalCardSaga} from './physicalCardSaga';

export function* useEverywhereSaga() {
  yield* all([
    call(dataSaga),
    call(creationSaga),
    call(financingSaga),
    call(physicalCardSaga),
    call(cardControlsSaga),
    call(watchUnconfirmed, cardRequests),
  ]);
}
