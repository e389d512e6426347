import type {Action} from '@reduxjs/toolkit';
import type {RootState} from '#/core/state';

interface StoreLike {
  getState(): RootState;
  dispatch(action: Action): unknown;
}

let store: StoreLike | undefined;

function currentStore(): StoreLike {
  if (!store) {
    throw new Error('The store is used before it exists');
  }
  return store;
}

/**
 * How code outside screens and sagas reaches the store. It looks the store up at each call, so
 * the client may need the store, and the store the client, without importing each other.
 */
export const storeReference = {
  set(newStore: StoreLike) {
    store = newStore;
  },
  getState: () => currentStore().getState(),
  dispatch: (action: Action) => currentStore().dispatch(action),
};
