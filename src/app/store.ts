import {combineReducers, configureStore, isAnyOf, type Reducer, Tuple} from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import {all, call, keepRunning} from '#/core/effects';
import {createLaterSagas} from '#/core/laterSagas';
import {restartedAfterCrash} from '#/core/restartedAfterCrash';
import type {RootState} from '#/core/state';
import {storeReference} from '#/core/storeReference';
import {logOutRequestCompleted} from '#/session/auth/actions';
import {duringSession} from '#/session/duringSession';
import {sagas} from './sagas';
import {slices} from './slices';

const combinedReducer = combineReducers(slices) as Reducer<RootState>;

const isReset = isAnyOf(logOutRequestCompleted, restartedAfterCrash);

/**
 * Resets the store after a logout or a crash. Keeps a required upgrade and a deep link that hasn't been
 * opened yet. After a crash, keeps the pending operations and the signed purchases too.
 */
const rootReducer: Reducer<RootState> = (state, action) => {
  if (!state || !isReset(action)) {
    return combinedReducer(state, action);
  }
  const {auth, deeplinks, forceUpgrade} = state;
  const {pendingOperations, signedPurchases} = restartedAfterCrash.match(action)
    ? state
    : ({} as Partial<RootState>);
  // Slices that are missing here return to their initial state. `auth` must not: at a logout, its own reducer
  // clears the session, but keeps data about the device.
  return combinedReducer(
    {auth, deeplinks, forceUpgrade, pendingOperations, signedPurchases} as RootState,
    action,
  );
};

function* rootSaga(list = sagas) {
  yield* all(list.map(saga => call(keepRunning, saga)));
}

let laterSagas: ReturnType<typeof createLaterSagas>;

/** Starts the sagas for logged-in users. At the end of each session, they are cancelled and restarted. */
export const startSignedInSagas = (list: typeof sagas) =>
  laterSagas.start(function* () {
    while (true) {
      yield* duringSession(() => rootSaga(list));
    }
  });

/** Creates a store and starts its sagas. The app has one store, while each test creates its own. */
export function createStore() {
  const sagaMiddleware = createSagaMiddleware();
  laterSagas = createLaterSagas(logOutRequestCompleted.match);
  const store = configureStore({
    reducer: rootReducer,
    // The order matters: the last middleware's sagas handle each action first, and the sagas for logged-in
    // users second.
    middleware: () => new Tuple(laterSagas.middleware, sagaMiddleware),
    // Redux DevTools may neither save nor export anything, because the store contains PINs and card numbers.
    devTools: __DEV__ && {
      features: {pause: true, lock: true, jump: true, skip: true, dispatch: true},
    },
  });
  storeReference.set(store);
  sagaMiddleware.run(rootSaga);
  return store;
}

export const store = createStore();
