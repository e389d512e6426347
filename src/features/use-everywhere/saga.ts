import {all, call} from '#/core/effects';
import {cardControlsSaga} from './cardControlsSaga';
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
  ]);
}
