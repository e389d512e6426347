import type {AuthAction, AuthResponse} from '#/api/types/session';
import {put} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {loggedIn, setCredentials, updateAuthState} from '#/session/auth/actions';
import {authenticateMarketplace} from '#/session/featureActions';
import {sentVerificationCode, updateVerificationCode} from '../phone-verification/actions';

/**
 * Stores the token at once, because the next request may need it immediately. Ignores the token if it allows
 * another action than `expected`.
 */
export function* storeToken(expected: AuthAction, {authAction, token}: AuthResponse) {
  if (authAction === expected) {
    yield* put(setCredentials({accessToken: token, authAction}));
  }
}

export function* openSession({authAction, token}: AuthResponse) {
  if (authAction !== 'API') {
    throw new InvalidApplicationStateError(
      `Invalid authAction returned from account recovery. Expected 'API' but was ${authAction}`,
    );
  }
  yield* put(updateAuthState({accessToken: token, authAction}));
  yield* put(loggedIn());
  yield* put(authenticateMarketplace(token));
}

/** Clears the old code from the field after another one was sent. */
export function* handleCodeSent() {
  yield* put(sentVerificationCode(false));
  yield* put(updateVerificationCode(''));
}
