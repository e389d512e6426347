import {hideAppRatingPrompt} from '#/api/profile';
import {apiSaga, reportUnlessApiError} from '#/api/requests';
import {all, call, put, takeLeading} from '#/core/effects';
import {untilInFront} from '#/core/untilScreenLeft';
import {requestStoreReview} from '#/platform/storeReview';
import {bootstrap} from '#/session/bootstrap/actions';
import {hideAppRatingPromptAction, rateAction} from './actions';

/**
 * Turns off the rating prompt in the background. If the request fails, the back end prompts for a rating
 * again.
 */
function* hidePrompt() {
  try {
    yield* apiSaga(hideAppRatingPrompt);
    yield* put(bootstrap());
  } catch (error) {
    reportUnlessApiError(error);
  }
}

function* rateApp() {
  yield* untilInFront('Home');
  yield* call(hidePrompt);
  yield* call(requestStoreReview);
}

export function* appRatingSaga() {
  yield* all([
    takeLeading(rateAction, rateApp),
    takeLeading(hideAppRatingPromptAction, hidePrompt),
  ]);
}
