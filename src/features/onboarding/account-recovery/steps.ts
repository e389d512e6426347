import type {AuthAction, AuthResponse} from '#/api/types/session';
import {put} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {loggedIn, setCredentials, updateAuthState} from '#/session/auth/actions';
import {authenticateMarketplace} from '#/session/featureActions';
import {verifiedLockScreenPin} from '#/session/pin-lock/actions';
import {sentVerificationCode, updateVerificationCode} from '../phone-verification/actions';
import {getNotifications} from '../sign-up/actions';

/**
 * Stores the token immediately, because the next request may follow at once. Ignores a token that isn't
 * for the expected step.
 */
export function* storeToken(expected: AuthAction, {authAction, token}: AuthResponse) {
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

/** Stores how the new code was sent, and clears the previous one from the field. */
export function* handleCodeSent(isSentBySms: boolean) {
  yield* put(sentVerificationCode(isSentBySms));
  yield* put(updateVerificationCode(''));
}
