import {all, buffers, call, eventChannel, put, take, takeEvery, takeLeading} from '#/core/effects';
import {reportError} from '#/core/reportError';
import {createReferralLink} from '#/features/referrals/actions';
import {attribution, type LinkParameters} from '#/platform/attribution';
import {appStarted} from '#/session/auth/actions';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {branchSetIdentity} from '#/session/handover';
import * as actions from './actions';
import {readLink, textOf} from './readLink';

/** Buffers the link that started the app, since it arrives before anything listens. */
const watchLinks = () =>
  eventChannel<LinkParameters>(emit => attribution.subscribe(emit), buffers.expanding());

function* receiveLink(parameters: LinkParameters) {
  const referrerUuid = textOf(parameters.referrerUuid);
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

/** Receives the links that open the app, and tells the service behind them who the user is. */
export function* branchLinkSaga() {
  yield* all([
    takeLeading(appStarted, listenToReferrerParams),
    takeEvery(gotBootstrapResponse, ({payload: {user}}) => user?.uuid && setIdentity(user.uuid)),
    takeEvery(branchSetIdentity, ({payload}) => payload && setIdentity(payload)),
  ]);
}
