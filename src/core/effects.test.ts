import {configureStore, createAction, Tuple} from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import {wait} from '#/testing/wait';
import {delay, takeLatestDistinct} from './effects';

const open = createAction<string>('test/OPEN');

test('takeLatestDistinct ignores a repeated action, but a different action cancels the current run', async () => {
  jest.useFakeTimers();
  const opened: string[] = [];
  const sagas = createSagaMiddleware();
  const store = configureStore({reducer: () => null, middleware: () => new Tuple(sagas)});
  sagas.run(() =>
    takeLatestDistinct(open, function* ({payload}) {
      yield* delay(3000);
      opened.push(payload);
    }),
  );
  for (const key of ['first', 'first', 'second', 'third', 'third', 'third']) {
    store.dispatch(open(key));
    await wait(2000);
  }
  expect(opened).toEqual(['first', 'third']);
  jest.useRealTimers();
});
