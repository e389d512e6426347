import {useState} from 'react';
import {getCurrentScreen} from '#/core/navigation';
import {storeReference} from '#/core/storeReference';
import {type Credentials, setCredentials} from '#/session/auth/actions';
import {getIsLoggedIn} from '#/session/auth/selectors';

/**
 * Each token is good for one part of the way. Who goes back to a screen gets the one again with which
 * they came to it first. Gives what is to be called whenever another screen is in front.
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
