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

const combined = combineReducers(slices) as Reducer<RootState>;

const isFreshStart = isAnyOf(logOutRequestCompleted, restartedAfterCrash);

/**
 * After a logout, nothing of the previous user is left. A link that waits to be opened is kept. Who
 * starts anew keeps what is under way.
 */
const rootReducer: Reducer<RootState> = (state, action) => {
  if (!state || !isFreshStart(action)) {
    return combined(state, action);
  }
  const {auth, deeplinks, forceUpgrade} = state;
  const pendingOperations = restartedAfterCrash.match(action) ? state.pendingOperations : undefined;
  // A slice that is left out begins with its initial state. What `auth` keeps, its reducer decides.
  return combined({auth, deeplinks, forceUpgrade, pendingOperations} as RootState, action);
};

export function* rootSaga(list = sagas) {
  yield* all(list.map(saga => call(keepRunning, saga)));
}

let laterSagas: ReturnType<typeof createLaterSagas>;

/** Starts the sagas of the signed-in side. All that they do ends with the session, and they begin anew. */
export const startSignedInSagas = (list: typeof sagas) =>
  laterSagas.start(function* () {
    while (true) {
      yield* duringSession(() => rootSaga(list));
    }
  });

/** A new store with its first sagas running. The app has one. */
export function createStore() {
  const sagaMiddleware = createSagaMiddleware();
  laterSagas = createLaterSagas(logOutRequestCompleted.match);
  const store = configureStore({
    reducer: rootReducer,
    // The sagas of the first middleware receive an action last.
    middleware: () => new Tuple(laterSagas.middleware, sagaMiddleware),
    devTools: false,
  });
  storeReference.set(store);
  sagaMiddleware.run(rootSaga);
  return store;
}

export const store = createStore();
