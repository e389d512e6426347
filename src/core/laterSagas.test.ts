import {configureStore, createAction, Tuple} from '@reduxjs/toolkit';
import {call, put, takeEvery} from './effects';
import {createLaterSagas} from './laterSagas';

const request = createAction<string>('test/ASK');
const respond = createAction<string>('test/ANSWER');
const logOut = createAction('test/LEAVE');

test('sagas that are loaded late receive the earlier actions of the session in order', () => {
  const later = createLaterSagas(logOut.match);
  const received: string[] = [];
  const store = configureStore({
    reducer: (count = 0) => count + 1,
    middleware: () => new Tuple(later.middleware),
  });
  function* saga() {
    yield* takeEvery(request, function* ({payload}) {
      yield* put(respond(payload));
    });
    yield* takeEvery([respond, logOut], function* ({payload}) {
      yield* call(() => received.push(payload ?? 'leave'));
    });
  }
  store.dispatch(request('of another user'));
  store.dispatch(logOut());
  store.dispatch(request('first'));
  store.dispatch(request('second'));
  expect(received).toEqual([]);
  later.start(saga);
  later.start(saga);
  store.dispatch(request('third'));
  expect(received).toEqual(['leave', 'first', 'second', 'third']);
});
