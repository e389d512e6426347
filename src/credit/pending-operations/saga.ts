import {all, call, takeEvery} from '#/core/effects';
import {loadedPendingOperations} from './actions';
import {loans} from './loans';
import {reportUnknown, watchUnconfirmed} from './runOperation';
import {watchOperationStorage} from './saveOperation';

export function* pendingOperationsSaga() {
  yield* all([
    call(watchOperationStorage),
    call(watchUnconfirmed, loans),
    takeEvery(loadedPendingOperations, reportUnknown),
  ]);
}
