import {useState} from 'react';
import {getCurrentScreen} from '#/core/navigation';
import {storeReference} from '#/core/storeReference';
import {type Credentials, setCredentials} from '#/session/auth/actions';
import {getIsLoggedIn} from '#/session/auth/selectors';

/**
 * Each token is only valid for some of the screens. Going back to a screen restores the token that
 * was used there. Returns the function to call after each change of screen.
 */
export function useTokenOfScreen() {
  const [tokens] = useState(() => new Map<string, Credentials>());

  return () => {
    const state = storeReference.getState();
    const {accessToken, authAction} = state.auth;
    const screen = getCurrentScreen()?.key;
    if (!screen || !accessToken || !authAction || getIsLoggedIn(state)) {
      return;
    }
    const earlier = tokens.get(screen);
    if (earlier) {
      storeReference.dispatch(setCredentials(earlier));
    } else {
      tokens.set(screen, {accessToken, authAction});
    }
  };
}
