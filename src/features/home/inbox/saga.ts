import * as api from '#/api/home';
import {apiSaga, getErrorMessage, storeResponse} from '#/api/requests';
import {all, put, takeLatest, takeLeading} from '#/core/effects';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {carryOut} from '#/session/carryOut';
import * as actions from './actions';

const loadingFlag = [
  actions.startBlockingNetworkRequest,
  actions.finishBlockingNetworkRequest,
] as const;

function* getInbox() {
  yield* withLoadingFlag(
    loadingFlag,
    () => storeResponse(actions.setInboxResponse, api.getInbox),
    error => put(actions.inboxError(getErrorMessage(error))),
  );
}

function* hideAppRatingPrompt({payload: uuid}: ReturnType<typeof actions.hideAppRating>) {
  yield* carryOut({loadingFlag}, function* () {
    yield* apiSaga(api.hideAppRating);
    yield* put(actions.hideNotification(uuid));
  });
}

export function* inboxSaga() {
  yield* all([
    takeLatest(actions.getInboxResponse, getInbox),
    takeLeading(actions.hideAppRating, hideAppRatingPrompt),
  ]);
}
