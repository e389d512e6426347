import {requireResponse} from '#/api/requests';
import {loginWithPinCode} from '#/api/session';
import type {LoginResponse} from '#/api/types/session';
import {call, delay, put, select, takeLatest} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {navigationRef} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {loggedIn, updateAuthState} from '#/session/auth/actions';
import {duringSession} from '#/session/duringSession';
import {authenticateMarketplace} from '#/session/featureActions';
import {openLocationEntry} from '../entry/openLocationEntry';
import {finishForScreen} from '../requestForScreen';
import {getNotifications, updateUnderwritingStatus} from '../sign-up/actions';
import {login, loginError} from './actions';

/** How long the session waits with its own requests, so that the location screen can open first. */
const LOCATION_ENTRY_MS = 2000;

const getPin = ({pinLogin}: RootState) => pinLogin.pinCode.trim();
const getHasLocation = ({signup}: RootState) => Boolean(signup.longitude || signup.latitude);

function* submitLogin() {
  const pin = yield* select(getPin);
  const isSignedIn = yield* finishForScreen('PinLogin', function* () {
    yield* call(openSession, yield* requireResponse(loginWithPinCode, pin));
  });
  if (!isSignedIn) {
    yield* put(loginError());
  }
}

function* openSession({authAction, token, loanApplicationState}: LoginResponse) {
  if (authAction !== 'API' || !token) {
    throw new InvalidApplicationStateError(
      `Invalid authAction returned from login. Expected 'API' but was ${authAction}`,
    );
  }
  const hasLocation = yield* select(getHasLocation);
  const signedOutNavigator = navigationRef.current;
  yield* put(updateAuthState({accessToken: token, authAction}));
  yield* put(updateUnderwritingStatus(loanApplicationState));
  yield* call(duringSession, function* () {
    if (loanApplicationState === 'CREDIT_CHECK_ACCEPTED_WB' && !hasLocation) {
      yield* call(openLocationEntry, signedOutNavigator);
      yield* delay(LOCATION_ENTRY_MS);
    }
    yield* put(loggedIn());
    yield* put(getNotifications());
    yield* put(authenticateMarketplace(token));
  });
}

export function* watchLogin() {
  yield* takeLatest(login, submitLogin);
}
