import {useState} from 'react';
import {getCurrentScreen} from '#/core/navigation';
import {storeReference} from '#/core/storeReference';
import {setCredentials} from '#/session/auth/actions';
import {getIsLoggedIn} from '#/session/auth/selectors';
import {isSigningIn} from '#/session/signed-out/actions';

type Flow = ReturnType<typeof readFlow>;

const readFlow = () => {
  const {auth, onboarding} = storeReference.getState();
  const {accessToken, authAction} = auth;
  return {credentials: {accessToken, authAction}, signingIn: onboarding.signingIn};
};

/**
 * Signing up, signing in and recovering each have a token of their own. Whoever goes back to a screen
 * goes on with what it was opened with, whatever they have looked into since. Returns the function to
 * call after each change of screen.
 */
export function useRestoredAuthFlow() {
  // Going back shows the same route again, while opening a screen always makes another.
  const [flows] = useState(() => new WeakMap<object, Flow>());

  return () => {
    const route = getCurrentScreen();
    if (!route || getIsLoggedIn(storeReference.getState())) {
      return;
    }
    const flow = flows.get(route);
    if (flow) {
      storeReference.dispatch(setCredentials(flow.credentials));
      storeReference.dispatch(isSigningIn(flow.signingIn));
    } else {
      flows.set(route, readFlow());
    }
  };
}
