import {all, call} from '#/core/effects';
import {loans} from './loans';
import {watchRecord} from './record';
import {followDoubts} from './undertake';

export function* underWaySaga() {
  yield* all([call(watchRecord), call(followDoubts, loans)]);
}
