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
  backEnd.responses = {[PATH]: {body: {user: {uuid: 'ana'}, pinHash: 'hash'}}, logout: {}};
});

afterEach(() => jest.useRealTimers());

test('polling refetches the payload every 30 s until the logout, but not in the background', async () => {
  const store = createStore();
  store.dispatch(updateAuthState({accessToken: 'token', authAction: 'API'}));
  store.dispatch(startPollingBootstrap());
  store.dispatch(startPollingBootstrap());
  await wait(0);
  expect(backEnd.countRequestsTo(PATH)).toBe(1);
  expect(store.getState().auth.pinHash).toBe('hash');

  await wait(20);
  store.dispatch(bootstrap());
  await wait(11);
  expect(backEnd.countRequestsTo(PATH)).toBe(2);
  await wait(30);
  expect(backEnd.countRequestsTo(PATH)).toBe(3);

  const state = jest.spyOn(AppState, 'currentState', 'get').mockReturnValue('background');
  await wait(100);
  expect(backEnd.countRequestsTo(PATH)).toBe(3);
  state.mockRestore();
  await wait(30);
  expect(backEnd.countRequestsTo(PATH)).toBe(4);

  store.dispatch(logout());
  await wait(100);
  expect(backEnd.countRequestsTo(PATH)).toBe(4);
  store.dispatch(startPollingBootstrap());
  await wait(0);
  expect(backEnd.countRequestsTo(PATH)).toBe(5);
});

test('an equal response leaves the payload unchanged, and so does a failed request', async () => {
  const store = createStore();
  store.dispatch(bootstrap());
  await wait(0);
  const {payload} = store.getState().bootstrap;
  store.dispatch(bootstrap());
  await wait(0);
  expect(store.getState().bootstrap.payload).toBe(payload);

  backEnd.responses[PATH] = {status: 500};
  store.dispatch(bootstrap());
  await wait(0);
  expect(store.getState().bootstrap).toMatchObject({isLoading: false, error: {canRetry: true}});
  expect(store.getState().bootstrap.payload).toBe(payload);
});

test('a response that arrives after a newer one is ignored', async () => {
  const store = createStore();
  backEnd.responses[PATH] = {body: {userStatus: 'DEFAULT'}, delayMs: 2000};
  store.dispatch(bootstrap());
  backEnd.responses[PATH] = {body: {userStatus: 'VIP'}};
  store.dispatch(bootstrap());
  await wait(3);
  expect(store.getState().bootstrap.payload?.userStatus).toBe('VIP');
});

test('a response from before a PIN change keeps the new hash', async () => {
  const store = createStore();
  store.dispatch(gotNewPinHash('hash'));
  backEnd.responses[PATH] = {body: {pinHash: 'hash'}, delayMs: 2000};
  store.dispatch(bootstrap());
  await wait(1);
  store.dispatch(gotNewPinHash('new hash'));
  await wait(2);
  expect(store.getState().auth.pinHash).toBe('new hash');
});
