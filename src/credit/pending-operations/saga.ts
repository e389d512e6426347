import {all, call} from '#/core/effects';
import {loans} from './loans';
import {watchRecord} from './record';
import {watchUnconfirmed} from './runOperation';

export function* pendingOperationsSaga() {
  yield* all([call(watchRecord), call(watchUnconfirmed, loans)]);
}
