import {AppState} from 'react-native';
import {gotNewPinHash, logout, updateAuthState} from '#/session/auth/actions';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {bootstrap, startPollingBootstrap} from './actions';

const BOOTSTRAP_PATH = 'v2/bootstrap';

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  backEnd.responses = {
    [BOOTSTRAP_PATH]: {body: {user: {uuid: 'ana'}, pinHash: 'hash'}},
    logout: {},
  };
});

afterEach(() => jest.useRealTimers());

test('the bootstrap payload is refetched every 30 seconds, but not in the background', async () => {
  const store = createStore();
  store.dispatch(updateAuthState({accessToken: 'token', authAction: 'API'}));
  store.dispatch(startPollingBootstrap());
  store.dispatch(startPollingBootstrap());
  await wait();
  expect(backEnd.countRequestsTo(BOOTSTRAP_PATH)).toBe(1);
  expect(store.getState().auth.pinHash).toBe('hash');

  await wait(20_000);
  store.dispatch(bootstrap());
  await wait(11_000);
  expect(backEnd.countRequestsTo(BOOTSTRAP_PATH)).toBe(2);
  await wait(30_000);
  expect(backEnd.countRequestsTo(BOOTSTRAP_PATH)).toBe(3);

  const state = jest.spyOn(AppState, 'currentState', 'get').mockReturnValue('background');
  await wait(100_000);
  expect(backEnd.countRequestsTo(BOOTSTRAP_PATH)).toBe(3);
  state.mockRestore();
  await wait(30_000);
  expect(backEnd.countRequestsTo(BOOTSTRAP_PATH)).toBe(4);

  store.dispatch(logout());
  await wait(100_000);
  expect(backEnd.countRequestsTo(BOOTSTRAP_PATH)).toBe(4);
  store.dispatch(startPollingBootstrap());
  await wait();
  expect(backEnd.countRequestsTo(BOOTSTRAP_PATH)).toBe(5);
});

test('an equal response or a failed request does not replace the cached bootstrap payload', async () => {
  const store = createStore();
  store.dispatch(bootstrap());
  await wait();
  const {payload} = store.getState().bootstrap;
  store.dispatch(bootstrap());
  await wait();
  expect(store.getState().bootstrap.payload).toBe(payload);

  backEnd.responses[BOOTSTRAP_PATH] = {status: 500};
  store.dispatch(bootstrap());
  await wait();
  expect(store.getState().bootstrap).toMatchObject({isLoading: false, error: {canRetry: true}});
  expect(store.getState().bootstrap.payload).toBe(payload);
});

test('a bootstrap response that arrives after a newer one is ignored', async () => {
  const store = createStore();
  backEnd.responses[BOOTSTRAP_PATH] = {body: {userStatus: 'DEFAULT'}, delayMs: 2000};
  store.dispatch(bootstrap());
  backEnd.responses[BOOTSTRAP_PATH] = {body: {userStatus: 'VIP'}};
  store.dispatch(bootstrap());
  await wait(3000);
  expect(store.getState().bootstrap.payload?.userStatus).toBe('VIP');
});

test('a bootstrap response from before a PIN change does not replace the new PIN hash', async () => {
  const store = createStore();
  store.dispatch(gotNewPinHash('hash'));
  backEnd.responses[BOOTSTRAP_PATH] = {body: {pinHash: 'hash'}, delayMs: 2000};
  store.dispatch(bootstrap());
  await wait(1000);
  store.dispatch(gotNewPinHash('new hash'));
  await wait(2000);
  expect(store.getState().auth.pinHash).toBe('new hash');
});
