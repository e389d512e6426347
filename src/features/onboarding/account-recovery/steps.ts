import type {AuthAction, AuthResponse} from '#/api/types/session';
import {put} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {loggedIn, setCredentials, updateAuthState} from '#/session/auth/actions';
import {authenticateMarketplace} from '#/session/featureActions';
import {verifiedLockScreenPin} from '#/session/pin-lock/actions';
import {sentVerificationCode, updateVerificationCode} from '../phone-verification/actions';
import {getNotifications} from '../sign-up/actions';

/**
 * Stores the token for the next part of the recovery at once, since the next request may follow.
 * Any other token is ignored.
 */
export function* takeToken(expected: AuthAction, {authAction, token}: AuthResponse) {
  if (authAction === expected) {
    yield* put(setCredentials({accessToken: token, authAction}));
  }
}

/** Signs the user in. They have just typed the PIN, so the app needn't be unlocked with it. */
export function* openSession({authAction, token}: AuthResponse) {
  if (authAction !== 'API') {
    throw new InvalidApplicationStateError(
      `Invalid authAction returned from account recovery. Expected 'API' but was ${authAction}`,
    );
  }
  yield* put(verifiedLockScreenPin());
  yield* put(updateAuthState({accessToken: token, authAction}));
  yield* put(loggedIn());
  yield* put(getNotifications());
  yield* put(authenticateMarketplace(token));
}

/** A new code is sent to the new phone. Clears the old one. */
export function* awaitNewCode(isSentBySms: boolean) {
  yield* put(sentVerificationCode(isSentBySms));
  yield* put(updateVerificationCode(''));
}
