import {all, call, takeEvery} from '#/core/effects';
import {loadedPendingOperations} from './actions';
import {loans} from './loans';
import {watchOperationStorage} from './saveOperation';
import {reportUnknown, watchUnconfirmed} from './watchUnconfirmed';

export function* pendingOperationsSaga() {
  yield* all([
    call(watchOperationStorage),
    call(watchUnconfirmed, loans),
    takeEvery(loadedPendingOperations, reportUnknown),
  ]);
}
