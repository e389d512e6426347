import {ApiError, GenericError} from '#/api/errors';
import * as api from '#/api/home';
import {apiSaga, executeSaga} from '#/api/requests';
import {all, call, put, takeLatest, takeLeading} from '#/core/effects';
import {reportError} from '#/core/reportError';
import {SessionEnded} from '#/core/sessionEnded';
import {bootstrap} from '#/session/bootstrap/actions';
import * as actions from './actions';

function* getInbox() {
  yield* put(actions.startBlockingNetworkRequest());
  try {
    const answer = yield* apiSaga(api.getInbox);
    if (!answer) {
      throw new GenericError();
    }
    yield* put(actions.setInboxResponse(answer));
    // The payload tells whether there is unread news, and these have just been read.
    yield* put(bootstrap());
  } catch (error) {
    if (error instanceof SessionEnded) {
      return;
    }
    if (!(error instanceof ApiError)) {
      reportError(error);
    }
    const failure = error instanceof ApiError ? error : new GenericError();
    yield* put(actions.inboxError(failure.getMessage()));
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
