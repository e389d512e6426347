import {ForceUpgradeError, isRefusal, UnauthenticatedError} from '#/api/errors';
import * as api from '#/api/referrals';
import type {ApiResponse} from '#/api/response';
import {all, call, delay, select, take, takeEvery, takeLatest} from '#/core/effects';
import {reportError} from '#/core/reportError';
import type {RootState} from '#/core/state';
import {plainStorage} from '#/platform/plainStorage';
import {setCredentials, setTemporaryUuid} from '#/session/auth/actions';
import {getAccessToken} from '#/session/auth/selectors';
import * as actions from '../actions';

/** The key in plain storage for the ids of friends whose links the user has opened, until they are sent. */
const UNSENT_REFERRERS_KEY = 'referral.unsentReferrers';
const FIRST_PAUSE_MS = 5000;
const MAX_PAUSE_MS = 5 * 60_000;

async function readUnsentReferrers(): Promise<string[]> {
  try {
    return JSON.parse((await plainStorage.getItem(UNSENT_REFERRERS_KEY)) ?? '[]');
  } catch {
    return [];
  }
}

/**
 * Sends a request in the background, and retries at growing intervals until the back end has accepted or rejected
 * it. A forced upgrade or an expired session doesn't count as a rejection.
 */
function* retryUntilSent(request: () => Promise<ApiResponse>) {
  const send = () =>
    request().then(
      ({refusal}) => refusal,
      (error: unknown) => error,
    );
  for (let pauseMs = FIRST_PAUSE_MS; ; pauseMs *= 2) {
    const token = yield* select(getAccessToken);
    const error = yield* call(send);
    if (error instanceof UnauthenticatedError) {
      // The back end would reject the same token again.
      while (token === (yield* select(getAccessToken))) {
        yield* take(setCredentials);
      }
    } else if (!error || (isRefusal(error) && !(error instanceof ForceUpgradeError))) {
      return;
    } else {
      yield* delay(Math.min(pauseMs, MAX_PAUSE_MS));
    }
  }
}

/** Whether the back end can recognise the user: by their session, or else by the installation's id. */
const isRecognisable = ({auth}: RootState) => Boolean(auth.accessToken ?? auth.temporaryUserUuid);

/** Submits each friend's link that the user opens, and those that weren't sent before the app was closed. */
function* submitReferralLinks() {
  const unsent = new Set<string>();
  const storeUnsent = () =>
    plainStorage.setItem(UNSENT_REFERRERS_KEY, JSON.stringify([...unsent])).catch(reportError);

  const submit = function* (referrerUuid: string) {
    unsent.add(referrerUuid);
    yield* call(storeUnsent);
    while (!(yield* select(isRecognisable))) {
      yield* take([setTemporaryUuid, setCredentials]);
    }
    yield* retryUntilSent(() => api.submitReferralLink(referrerUuid));
    unsent.delete(referrerUuid);
    yield* call(storeUnsent);
  };

  yield* takeEvery(actions.createReferralLink, ({payload}) => submit(payload.referrerUuid));
  const earlierLinks = yield* call(readUnsentReferrers);
  yield* all(earlierLinks.map(referrerUuid => call(submit, referrerUuid)));
}

/** Sends the new user's details. The back end adds them to the link, so the link has to be sent first. */
function* updateSubmission({payload}: ReturnType<typeof actions.maybeUpdateReferralLink>) {
  while ((yield* call(readUnsentReferrers)).length > 0) {
    yield* delay(FIRST_PAUSE_MS);
  }
  yield* retryUntilSent(() => api.maybeUpdateReferralLinkSubmission(payload));
}

/**
 * Sends the friend's link that has led the user to the app, and then the user's details. Both are retried,
 * because the friend's reward depends on them.
 */
export function* linkSubmissionSaga() {
  yield* all([
    call(submitReferralLinks),
    takeLatest(actions.maybeUpdateReferralLink, updateSubmission),
  ]);
}
