import {put} from '#/core/effects';
import {setCredentials} from '#/session/auth/actions';

/**
 * Clears the token of an earlier sign-in, sign-up or recovery. A new one starts without a token, and the back
 * end would reject the old token.
 */
export function* clearToken() {
  yield* put(setCredentials({accessToken: null, authAction: null}));
}
