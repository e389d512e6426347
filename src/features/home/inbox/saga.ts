import * as api from '#/api/home';
import {apiSaga, executeSaga, getErrorMessage, requireAnswer} from '#/api/requests';
import {all, call, put, takeLatest, takeLeading} from '#/core/effects';
import {bootstrap} from '#/session/bootstrap/actions';
import * as actions from './actions';

function* getInbox() {
  yield* put(actions.startBlockingNetworkRequest());
  try {
    yield* put(actions.setInboxResponse(yield* requireAnswer(api.getInbox)));
    // The payload says whether there is unread news, and all of it has just been read.
    yield* put(bootstrap());
  } catch (error) {
    yield* put(actions.inboxError(getErrorMessage(error)));
  } finally {
    yield* put(actions.finishBlockingNetworkRequest());
  }
}

function* hideAppRatingPrompt({payload: uuid}: ReturnType<typeof actions.hideAppRating>) {
  yield* put(actions.startBlockingNetworkRequest());
  try {
    yield* call(executeSaga, function* () {
      yield* apiSaga(api.hideAppRating);
      yield* put(actions.hideNotification(uuid));
    });
  } finally {
    yield* put(actions.finishBlockingNetworkRequest());
  }
}

export function* inboxSaga() {
  yield* all([
    takeLatest(actions.getInboxResponse, getInbox),
    takeLeading(actions.hideAppRating, hideAppRatingPrompt),
  ]);
}
