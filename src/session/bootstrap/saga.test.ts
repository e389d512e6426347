import {AppState} from 'react-native';
import {gotNewPinHash, logout, updateAuthState} from '#/session/auth/actions';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {bootstrap, startPollingBootstrap} from './actions';

const PATH = 'v2/bootstrap';
const wait = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  backEnd.answers = {[PATH]: {body: {user: {uuid: 'ana'}, pinHash: 'hash'}}, logout: {}};
});

afterEach(() => jest.useRealTimers());

test('the payload is fetched at once and every 30 s, unless it is young or the app hidden, until the logout', async () => {
  const store = createStore();
  store.dispatch(updateAuthState({accessToken: 'token', authAction: 'API'}));
  store.dispatch(startPollingBootstrap());
  store.dispatch(startPollingBootstrap());
  await wait(0);
  expect(backEnd.countOf(PATH)).toBe(1);
  expect(store.getState().auth.pinHash).toBe('hash');

  await wait(20);
  store.dispatch(bootstrap());
  await wait(11);
  expect(backEnd.countOf(PATH)).toBe(2);
  await wait(30);
  expect(backEnd.countOf(PATH)).toBe(3);

  const state = jest.spyOn(AppState, 'currentState', 'get').mockReturnValue('background');
  await wait(100);
  expect(backEnd.countOf(PATH)).toBe(3);
  state.mockRestore();
  await wait(30);
  expect(backEnd.countOf(PATH)).toBe(4);

  store.dispatch(logout());
  await wait(100);
  expect(backEnd.countOf(PATH)).toBe(4);
  store.dispatch(startPollingBootstrap());
  await wait(0);
  expect(backEnd.countOf(PATH)).toBe(5);
});

test('an answer that brings nothing new changes no part of the payload, and a failure keeps it', async () => {
  const store = createStore();
  store.dispatch(bootstrap());
  await wait(0);
  const {payload} = store.getState().bootstrap;
  store.dispatch(bootstrap());
  await wait(0);
  expect(store.getState().bootstrap.payload).toBe(payload);

  backEnd.answers[PATH] = {status: 500};
  store.dispatch(bootstrap());
  await wait(0);
  expect(store.getState().bootstrap).toMatchObject({isLoading: false, error: {canRetry: true}});
  expect(store.getState().bootstrap.payload).toBe(payload);
});

test('an answer that a newer one has overtaken is dropped', async () => {
  const store = createStore();
  backEnd.answers[PATH] = {body: {userStatus: 'DEFAULT'}, delayMs: 2000};
  store.dispatch(bootstrap());
  backEnd.answers[PATH] = {body: {userStatus: 'VIP'}};
  store.dispatch(bootstrap());
  await wait(3);
  expect(store.getState().bootstrap.payload?.userStatus).toBe('VIP');
});

test('the hash of a PIN that was changed meanwhile stays', async () => {
  const store = createStore();
  store.dispatch(gotNewPinHash('hash'));
  backEnd.answers[PATH] = {body: {pinHash: 'hash'}, delayMs: 2000};
  store.dispatch(bootstrap());
  await wait(1);
  store.dispatch(gotNewPinHash('new hash'));
  await wait(2);
  expect(store.getState().auth.pinHash).toBe('new hash');
});
