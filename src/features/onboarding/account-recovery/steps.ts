import {requireMembers} from '#/api/requests';
import type {AuthAction, AuthAnswer} from '#/api/types/session';
import {put} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {loggedIn, setCredentials, updateAuthState} from '#/session/auth/actions';
import {authenticateMarketplace} from '#/session/handover';
import {verifiedLockScreenPin} from '#/session/pin-lock/actions';
import {sentVerificationCode, updateVerificationCode} from '../phone-verification/actions';
import {getNotifications} from '../sign-up/actions';

/**
 * Takes over the token for the next part of the way, at once: the next request may follow. With any
 * other the person keeps the one they have.
 */
export function* takeToken(expected: AuthAction, answer: AuthAnswer) {
  const {authAction, token} = requireMembers(answer, 'authAction', 'token');
  if (authAction === expected) {
    yield* put(setCredentials({accessToken: token, authAction}));
  }
}

/** The person is in. Who has just typed the PIN need not unlock the app with it as well. */
export function* openSession(answer: AuthAnswer) {
  const {authAction, token} = requireMembers(answer, 'authAction', 'token');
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

/** The new phone gets a code of its own. What is held of an earlier one is good for nothing. */
export function* awaitNewCode() {
  yield* put(sentVerificationCode(false));
  yield* put(updateVerificationCode(''));
}
