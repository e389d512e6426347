import {all, buffers, call, eventChannel, put, take, takeEvery, takeLeading} from '#/core/effects';
import {reportError} from '#/core/reportError';
import {createReferralLink} from '#/features/referrals/actions';
import {attribution, type LinkParameters} from '#/platform/attribution';
import {appStarted} from '#/session/auth/actions';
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

const setIdentity = (userUuid: string) => attribution.setIdentity(userUuid).catch(reportError);

/** Receives the links that open the app, and sends the user's id to the attribution service. */
export function* branchLinkSaga() {
  yield* all([
    takeLeading(appStarted, listenToReferrerParams),
    takeEvery(gotBootstrapResponse, ({payload: {user}}) => user?.uuid && setIdentity(user.uuid)),
    takeEvery(branchSetIdentity, ({payload}) => payload && setIdentity(payload)),
  ]);
}
