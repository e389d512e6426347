import {all, call} from '#/core/effects';
import {loans} from './loans';
import {watchUnconfirmed} from './runOperation';
import {watchOperationStorage} from './saveOperation';

export function* pendingOperationsSaga() {
  yield* all([call(watchOperationStorage), call(watchUnconfirmed, loans)]);
}
