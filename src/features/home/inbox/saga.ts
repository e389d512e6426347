import {isInDoubt} from '#/api/errors';
import * as api from '#/api/home';
import {
  apiSaga,
  executeSaga,
  getErrorMessage,
  requireAnswer,
  requireMembers,
  toApiError,
} from '#/api/requests';
import {all, call, put, takeLatest, takeLeading} from '#/core/effects';
import {whileTouching} from '#/core/upToDate';
import {bootstrap} from '#/session/bootstrap/actions';
import * as actions from './actions';

function* getInbox() {
  yield* put(actions.startBlockingNetworkRequest());
  try {
    const answer = requireMembers(yield* requireAnswer(api.getInbox), 'notifications');
    yield* put(actions.setInboxResponse(answer));
    // The payload says whether there is unread news, and all of it has just been read.
    yield* put(bootstrap());
  } catch (error) {
    yield* put(actions.inboxError(getErrorMessage(error)));
  } finally {
    yield* put(actions.finishBlockingNetworkRequest());
  }
}

/** Asks the back end never to ask for a rating again. A lost answer is looked for in the inbox. */
function* declineRating(uuid?: string) {
  try {
    yield* whileTouching(['bootstrap'], () => apiSaga(api.hideAppRating));
  } catch (error) {
    if (!isInDoubt(toApiError(error))) {
      throw error;
    }
    const {notifications} = requireMembers(yield* requireAnswer(api.getInbox), 'notifications');
    if (notifications.some(notification => notification.uuid === uuid)) {
      throw error;
    }
  }
}

function* hideAppRatingPrompt({payload: uuid}: ReturnType<typeof actions.hideAppRating>) {
  yield* put(actions.startBlockingNetworkRequest());
  try {
    yield* call(executeSaga, function* () {
      yield* call(declineRating, uuid);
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
