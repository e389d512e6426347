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
 * Signing up, signing in and recovering an account use different tokens. When the user goes back to a screen,
 * this hook restores the token with which that screen was opened. Returns the function to call after each
 * navigation.
 */
export function useRestoredAuthFlow() {
  // The keys are route objects. Going back leads to the same object, while opening a screen creates a new
  // one.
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
