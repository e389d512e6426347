import {configureStore, createAction, Tuple} from '@reduxjs/toolkit';
import {call, put, takeEvery} from './effects';
import {createLaterSagas} from './laterSagas';

const ask = createAction<string>('test/ASK');
const answer = createAction<string>('test/ANSWER');
const leave = createAction('test/LEAVE');

test('sagas that begin later hear of all that was dispatched in this session, in its order and once', () => {
  const later = createLaterSagas(leave.match);
  const heard: string[] = [];
  const store = configureStore({
    reducer: (count = 0) => count + 1,
    middleware: () => new Tuple(later.middleware),
  });
  function* saga() {
    yield* takeEvery(ask, function* ({payload}) {
      yield* put(answer(payload));
    });
    yield* takeEvery([answer, leave], function* ({payload}) {
      yield* call(() => heard.push(payload ?? 'leave'));
    });
  }
  store.dispatch(ask('of somebody else'));
  store.dispatch(leave());
  store.dispatch(ask('first'));
  store.dispatch(ask('second'));
  expect(heard).toEqual([]);
  later.start(saga);
  later.start(saga);
  store.dispatch(ask('third'));
  expect(heard).toEqual(['leave', 'first', 'second', 'third']);
});
