import {signedInSagas} from '#/app/signedInSagas';
import {createStore as createAppStore, startSignedInSagas} from '#/app/store';

/** A new store, with all sagas of the app running. */
export function createStore() {
  const store = createAppStore();
  startSignedInSagas(signedInSagas);
  return store;
}
