import {hideAppRatingPrompt} from '#/api/profile';
import {apiSaga, executeSaga} from '#/api/requests';
import {all, call, put, takeLeading} from '#/core/effects';
import {requestStoreReview} from '#/platform/storeReview';
import {bootstrap} from '#/session/bootstrap/actions';
import {hideAppRatingPromptAction, rateAction} from './actions';

/** Turns off the rating prompt. If the request fails, the back end prompts for a rating again. */
const hidePrompt = () =>
  executeSaga(function* () {
    yield* apiSaga(hideAppRatingPrompt);
    yield* put(bootstrap());
  });

function* rateApp() {
  yield* call(hidePrompt);
  yield* call(requestStoreReview);
}

export function* appRatingSaga() {
  yield* all([
    takeLeading(rateAction, rateApp),
    takeLeading(hideAppRatingPromptAction, hidePrompt),
  ]);
}
