import {signedInSagas} from '#/app/signedInSagas';
import {createStore as createAppStore, startSignedInSagas} from '#/app/store';
import {setCredentials} from '#/session/auth/actions';
import {verifiedLockScreenPin} from '#/session/pin-lock/actions';

/** Creates a store and runs all sagas of the app. */
export function createStore() {
  const store = createAppStore();
  startSignedInSagas(signedInSagas);
  return store;
}

/** Creates a store, with a user who has signed in and unlocked the app. */
export function createSignedInStore() {
  const store = createStore();
  store.dispatch(setCredentials({accessToken: 'token', authAction: 'API'}));
  store.dispatch(verifiedLockScreenPin());
  return store;
}
