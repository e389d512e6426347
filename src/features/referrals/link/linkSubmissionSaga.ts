import {ForceUpgradeError, isRefusal, UnauthenticatedError} from '#/api/errors';
import * as api from '#/api/referrals';
import type {ApiResponse} from '#/api/response';
import {all, call, delay, put, select, take, takeEvery, takeLatest} from '#/core/effects';
import {reportError} from '#/core/reportError';
import type {RootState} from '#/core/state';
import {plainStorage} from '#/platform/plainStorage';
import {setCredentials, setTemporaryUuid} from '#/session/auth/actions';
import * as actions from '../actions';

/** The key in plain storage for the id of the friend whose link the user has opened, until it is sent. */
const UNSENT_REFERRER_KEY = 'referral.unsentReferrer';
const RETRY_PAUSE_MS = 5000;

const readUnsentReferrer = () => plainStorage.getItem(UNSENT_REFERRER_KEY).catch(() => null);

/** Sends a request in the background, and retries until the back end has accepted or rejected it. */
function* retryUntilSent(
  request: () => Promise<ApiResponse>,
  isRejection: (error: unknown) => boolean = isRefusal,
) {
  const send = () => request().then(({refusal}) => !refusal || isRejection(refusal), isRejection);
  while (!(yield* call(send))) {
    yield* delay(RETRY_PAUSE_MS);
  }
}

/** Whether the back end has rejected the link itself, and not an expired session or an old version of the app. */
const isLinkRejection = (error: unknown): boolean =>
  isRefusal(error) &&
  !(error instanceof UnauthenticatedError || error instanceof ForceUpgradeError);

/** Whether the back end can recognise the user: by their session, or else by the installation's id. */
const isRecognisable = ({auth}: RootState) => Boolean(auth.accessToken ?? auth.temporaryUserUuid);

function* submitReferralLink({
  payload: {referrerUuid},
}: ReturnType<typeof actions.createReferralLink>) {
  yield* call(() => plainStorage.setItem(UNSENT_REFERRER_KEY, referrerUuid).catch(reportError));
  while (!(yield* select(isRecognisable))) {
    yield* take([setTemporaryUuid, setCredentials]);
  }
  yield* retryUntilSent(() => api.submitReferralLink(referrerUuid), isLinkRejection);
  // The user may have opened another friend's link in the meantime.
  if ((yield* call(readUnsentReferrer)) === referrerUuid) {
    yield* call(plainStorage.removeItem, UNSENT_REFERRER_KEY);
  }
}

/** Submits the link that couldn't be sent before the app was closed. */
function* resumeSubmission() {
  const referrerUuid = yield* call(readUnsentReferrer);
  if (referrerUuid) {
    yield* put(actions.createReferralLink({referrerUuid}));
  }
}

/** Sends the new user's details. The back end adds them to the link, so the link has to be sent first. */
function* updateSubmission({payload}: ReturnType<typeof actions.maybeUpdateReferralLink>) {
  while (yield* call(readUnsentReferrer)) {
    yield* delay(RETRY_PAUSE_MS);
  }
  yield* retryUntilSent(() => api.maybeUpdateReferralLinkSubmission(payload));
}

/**
 * Sends the friend's link that has led the user to the app, and then the user's details. Both are retried,
 * because the friend's reward depends on them.
 */
export function* linkSubmissionSaga() {
  yield* all([
    takeEvery(actions.createReferralLink, submitReferralLink),
    takeLatest(actions.maybeUpdateReferralLink, updateSubmission),
    call(resumeSubmission),
  ]);
}
