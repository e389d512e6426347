import {
  all,
  buffers,
  call,
  eventChannel,
  put,
  select,
  take,
  takeEvery,
  takeLatest,
  takeLeading,
} from '#/core/effects';
import {reportError} from '#/core/reportError';
import type {RootState} from '#/core/state';
import {createReferralLink} from '#/features/referrals/actions';
import {attribution, type LinkParameters} from '#/platform/attribution';
import {appStarted, logOutRequestCompleted, logout} from '#/session/auth/actions';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {branchSetIdentity} from '#/session/featureActions';
import * as actions from './actions';
import {readLink, readText} from './readLink';

/**
 * Creates a channel for the links that open the app. The channel buffers links that arrive before the saga
 * takes them.
 */
const watchLinks = () =>
  eventChannel<LinkParameters>(emit => attribution.subscribe(emit), buffers.expanding());

function* receiveLink(parameters: LinkParameters) {
  const referrerUuid = readText(parameters.referrerUuid);
  if (referrerUuid) {
    yield* put(createReferralLink({referrerUuid}));
  }
  const destination = readLink(parameters);
  if (destination) {
    yield* put(actions.setDeepLinkParameters(destination));
  }
}

function* listenToReferrerParams() {
  const links = yield* call(watchLinks);
  while (true) {
    try {
      yield* call(receiveLink, yield* take(links));
    } catch (error) {
      reportError(error);
    }
  }
}

const getUserUuid = ({bootstrap}: RootState) => bootstrap.payload?.user?.uuid;

/**
 * Opens a link again if the session had expired and the same user signs in next. If another user signs in,
 * the link is dropped. If no user was known yet, because the app had just started, the link is kept for the
 * next user.
 */
function* openAfterExpiry({payload: link}: ReturnType<typeof actions.openDeepLink>) {
  const userUuid = yield* select(getUserUuid);
  const action = yield* take([gotBootstrapResponse, logout, logOutRequestCompleted]);
  if (logOutRequestCompleted.match(action)) {
    const {payload} = yield* take(gotBootstrapResponse);
    if (!userUuid || payload.user?.uuid === userUuid) {
      yield* put(actions.setDeepLinkParameters(link));
    }
  }
}

const setIdentity = (userUuid: string) => attribution.setIdentity(userUuid).catch(reportError);

/** Receives the links that open the app, and sends the user's id to the attribution service. */
export function* branchLinkSaga() {
  yield* all([
    takeLeading(appStarted, listenToReferrerParams),
    takeLatest(actions.openDeepLink, openAfterExpiry),
    takeEvery(gotBootstrapResponse, ({payload: {user}}) => user?.uuid && setIdentity(user.uuid)),
    takeEvery(branchSetIdentity, ({payload}) => payload && setIdentity(payload)),
  ]);
}
