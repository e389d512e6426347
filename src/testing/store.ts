import {signedInSagas} from '#/app/signedInSagas';
import {createStore as createAppStore, startSignedInSagas} from '#/app/store';
import {logOutRequestCompleted, setCredentials} from '#/session/auth/actions';
import {verifiedLockScreenPin} from '#/session/pin-lock/actions';
import {fastClock} from './fastClock';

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

/** Ends everything that the app was doing, but keeps what it has stored on the phone. */
export async function closeApp(store?: ReturnType<typeof createStore>) {
  const stored = {...localStorage};
  // This cancels the sagas.
  store?.dispatch(logOutRequestCompleted());
  fastClock.endApp();
  await fastClock.wait(0);
  localStorage.clear();
  Object.assign(localStorage, stored);
}
