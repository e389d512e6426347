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
 * Gives code outside of components and sagas access to the store. The REST client can't import the store
 * itself, because that would be an import cycle.
 */
export const storeReference = {
  set(newStore: StoreLike) {
    store = newStore;
  },
  getState: () => currentStore().getState(),
  dispatch: (action: Action) => currentStore().dispatch(action),
};
