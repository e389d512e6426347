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

/**
 * Runs `work` while the loading flag of the referral screens is set. By default, these screens show the error
 * if `work` fails.
 */
export const withReferralFlag = (
  work: () => Generator,
  onError: (error: unknown) => unknown = showMessage,
) => withLoadingFlag([startBlockingNetworkRequest, finishBlockingNetworkRequest], work, onError);

/**
 * Creates the worker that refetches a part of the referral slice. If the request fails, the cached data
 * stays, and the error is shown only if nothing is cached.
 */
export const createRefetchWorker =
  (part: keyof RootState['referral'], fetch: () => Generator) => () =>
    withReferralFlag(fetch, function* (error) {
      const {[part]: cached} = yield* select(({referral}: RootState) => referral);
      if (Object.keys(cached ?? {}).length === 0) {
        yield* showMessage(error);
      } else {
        reportUnlessApiError(error);
      }
    });
