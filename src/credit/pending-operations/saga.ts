import {all, call} from '#/core/effects';
import {loans} from './loans';
import {watchOperationStorage} from './saveOperation';
import {watchUnconfirmed} from './watchUnconfirmed';

export function* pendingOperationsSaga() {
  yield* all([call(watchOperationStorage), call(watchUnconfirmed, loans)]);
}
