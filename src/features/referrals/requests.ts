import {getErrorMessage, reportUnlessApiError} from '#/api/requests';
import {put, select} from '#/core/effects';
import type {RootState} from '#/core/state';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {
  finishBlockingNetworkRequest,
  setErrorMessage,
  startBlockingNetworkRequest,
} from './actions';

export const showMessage = (error: unknown) => put(setErrorMessage(getErrorMessage(error)));

/** Runs work requested by a screen, which shows meanwhile that something is loading, and then its error. */
export const whileLoading = (
  work: () => Generator,
  onError: (error: unknown) => unknown = showMessage,
) => withLoadingFlag([startBlockingNetworkRequest, finishBlockingNetworkRequest], work, onError);

/** Fetches what the screens show. When that fails, what they have stays, and nobody is told. */
export const refresh = (part: keyof RootState['referral'], fetch: () => Generator) => () =>
  whileLoading(fetch, function* (error) {
    const {[part]: held} = yield* select(({referral}: RootState) => referral);
    if (Object.keys(held ?? {}).length === 0) {
      yield* showMessage(error);
    } else {
      reportUnlessApiError(error);
    }
  });
