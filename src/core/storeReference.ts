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
 * The store, for code outside of components and sagas. It exists so that the REST client can use the store
 * without importing it, which would be an import cycle.
 */
export const storeReference = {
  set(newStore: StoreLike) {
    store = newStore;
  },
  getState: () => currentStore().getState(),
  dispatch: (action: Action) => currentStore().dispatch(action),
};
