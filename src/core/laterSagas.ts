import type {Action, Middleware, MiddlewareAPI} from '@reduxjs/toolkit';
import {runSaga, stdChannel} from 'redux-saga';

/**
 * For sagas that start some time after the store. Actions dispatched before that are replayed to
 * them in order, beginning with the last end of a session: earlier ones carry another user's token.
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

  /** Only the first call counts. */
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
