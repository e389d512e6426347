import {takeEvery} from '#/core/effects';
import {clickedServerDrivenCta} from './actions';
import {startServerAction} from './startServerAction';

export function* watchServerDrivenCtaClick() {
  yield* takeEvery(clickedServerDrivenCta, ({payload: action}) => startServerAction({action}));
}
