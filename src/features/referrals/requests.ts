import {getErrorMessage} from '#/api/requests';
import {put} from '#/core/effects';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {
  finishBlockingNetworkRequest,
  setErrorMessage,
  startBlockingNetworkRequest,
} from './actions';

export const showMessage = (error: unknown) => put(setErrorMessage(getErrorMessage(error)));

/** Runs `work` while the loading flag of the referral screens is set. */
export const withReferralFlag = (work: () => Generator, onError: (error: unknown) => unknown) =>
  withLoadingFlag([startBlockingNetworkRequest, finishBlockingNetworkRequest], work, onError);
