import type {Action, Middleware, MiddlewareAPI} from 'redux';
import {runSaga, stdChannel} from 'redux-saga';

/**
 * For sagas that begin some time after their store. What was dispatched until then is given to them
 * as they begin, in its order. An action that ends a session is the first that they hear of: what came
 * before was another person's, with their token.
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
