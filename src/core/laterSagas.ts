import type {Action, Middleware, MiddlewareAPI} from '@reduxjs/toolkit';
import {runSaga, stdChannel} from 'redux-saga';

/**
 * Runs sagas that are loaded after the store was created. First, they receive the actions of the current
 * session that they have missed, in order.
 */
export function createLaterSagas(isEndOfSession: (action: unknown) => boolean) {
  const channel = stdChannel<Action>();
  let missed: Action[] | null = [];
  let store: MiddlewareAPI;

  const middleware: Middleware = api => {
    store = api;
    return next => action => {
      const result = next(action);
      if (missed) {
        missed = isEndOfSession(action) ? [] : missed;
        missed.push(action as Action);
      } else {
        channel.put(action as Action);
      }
      return result;
    };
  };

  /** Starts the saga. Only the first call has an effect. */
  function start(saga: () => Generator) {
    if (missed) {
      const actions = missed;
      missed = null;
      runSaga({channel, dispatch: store.dispatch, getState: store.getState}, saga);
      for (const action of actions) {
        channel.put(action);
      }
    }
  }

  return {middleware, start};
}
