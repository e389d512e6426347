import {navigationRef} from '#/core/navigation';
import {hostToasts} from '#/core/toasts';
import * as devicePlatform from '#/platform/devicePlatformIs';
import {plainStorage} from '#/platform/plainStorage';
import {secureStorage} from '#/platform/secureStorage';
import {bootstrap} from '#/session/bootstrap/actions';
import {forgetPins, submitNewPinAction} from '#/session/update-pin/actions';
import {readAlert} from '#/testing/alert';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import * as actions from './actions';

beforeAll(() => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(false);
});

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
  backEnd.open();
  backEnd.responses = {
    logout: {},
    'v2/bootstrap': {body: {user: {uuid: 'ana'}}},
    'device/state': {},
  };
});

afterEach(() => jest.useRealTimers());

async function start() {
  const store = createStore();
  store.dispatch(actions.appStarted());
  await wait();
  return store;
}

test('the first start of the app has no session', async () => {
  const {auth} = (await start()).getState();
  expect(auth).toMatchObject({hasLoadedStoredAccessToken: true, accessToken: null, pinHash: null});
});

test('the next start resumes a stored session, and a logout deletes it', async () => {
  const first = await start();
  first.dispatch(actions.updateAuthState({accessToken: 'token', authAction: 'API'}));
  first.dispatch(actions.gotNewPinHash('hash'));
  await wait();

  const second = await start();
  expect(second.getState().auth).toMatchObject({accessToken: 'token', pinHash: 'hash'});
  expect(second.getState().bootstrap.payload?.user?.uuid).toBe('ana');
  sessionStorage.setItem('a basket in the page of a shop', 'shoes');
  const hideToasts = jest.fn();
  hostToasts(() => {}, hideToasts);
  second.dispatch(actions.logout());
  second.dispatch(actions.logout());
  await wait();
  expect(backEnd.countRequestsTo('logout')).toBe(1);
  // The logout has removed all data of the user, in the store and on the phone.
  expect(second.getState().auth).toMatchObject({accessToken: null, pinHash: null});
  expect(second.getState().bootstrap).toMatchObject({payload: null, isLoading: false});
  expect(sessionStorage).toHaveLength(0);
  expect(hideToasts).toHaveBeenCalled();
  expect((await start()).getState().auth.accessToken).toBeNull();
});

test('if the back end has already ended the session, a logout shows no error', async () => {
  const store = await start();
  store.dispatch(actions.updateAuthState({accessToken: 'token', authAction: 'API'}));
  backEnd.responses.logout = {status: 401};
  store.dispatch(actions.logout());
  await wait();
  expect(store.getState().auth).toMatchObject({accessToken: null, isLoggingOut: false});
  expect(readAlert()).toBe('');
});

test('if the logout request fails, an alert says so, and the session ends on the phone anyway', async () => {
  const store = await start();
  store.dispatch(actions.updateAuthState({accessToken: 'token', authAction: 'API'}));
  await wait();
  backEnd.responses.logout = {delayMs: 60_000};
  store.dispatch(actions.logout());
  await wait(10_000);
  expect(store.getState().auth).toMatchObject({accessToken: null, isLoggingOut: false});
  expect(readAlert()).toMatch(/trouble connecting/);
  expect((await start()).getState().auth.accessToken).toBeNull();
});

test('a token that is only valid for a step of the sign-in is not stored', async () => {
  (await start()).dispatch(actions.updateAuthState({accessToken: 'step', authAction: 'LOGIN'}));
  await wait();
  expect((await start()).getState().auth.accessToken).toBeNull();
});

test('the session of an older version moves to secure storage', async () => {
  await plainStorage.setItem('userToken', 'old token');
  await plainStorage.setItem('pinHash', 'old hash');
  const {auth} = (await start()).getState();
  expect(auth).toMatchObject({accessToken: 'old token', authAction: 'API', pinHash: 'old hash'});
  expect(await secureStorage.getItem('auth.accessToken')).toBe('old token');
  expect(await plainStorage.getItem('userToken')).toBeNull();
});

test('if the session of an older version cannot be moved, it is kept and the app starts', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await plainStorage.setItem('userToken', 'old token');
  const setItem = jest.spyOn(secureStorage, 'setItem').mockRejectedValue(new Error('locked'));
  expect((await start()).getState().auth.hasLoadedStoredAccessToken).toBe(true);
  expect(await plainStorage.getItem('userToken')).toBe('old token');
  setItem.mockRestore();
});

test('if a stored secret cannot be deleted, the logout continues', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const store = await start();
  store.dispatch(actions.updateAuthState({accessToken: 'token', authAction: 'API'}));
  await wait();
  const removeItem = jest.spyOn(secureStorage, 'removeItem').mockRejectedValue(new Error('busy'));
  store.dispatch(actions.logout());
  await wait();
  expect(store.getState().auth).toMatchObject({accessToken: null, isLoggingOut: false});
  removeItem.mockRestore();
});

test('a wrong current PIN does not end the session, even if the user has left the form, but another 401 does', async () => {
  const store = await start();
  store.dispatch(actions.updateAuthState({accessToken: 'token', authAction: 'API'}));
  backEnd.responses.pin = {status: 401, delayMs: 1000};
  store.dispatch(submitNewPinAction());
  store.dispatch(forgetPins());
  await wait(1000);
  expect(backEnd.countRequestsTo('pin')).toBe(1);
  expect(store.getState().auth.accessToken).toBe('token');

  backEnd.responses['v2/bootstrap'] = {status: 401};
  store.dispatch(bootstrap());
  await wait();
  expect(store.getState().auth.accessToken).toBeNull();
});

describe('secrets in secure storage at the first start', () => {
  const secrets = new Map<string, string>();
  const operations = '{"operations":[],"purchases":[]}';
  let platform: string;

  beforeEach(() => {
    platform = 'ios';
    jest.spyOn(devicePlatform, 'devicePlatformIs').mockImplementation(name => name === platform);
    jest.spyOn(secureStorage, 'getItem').mockImplementation(async key => secrets.get(key) ?? null);
    jest.spyOn(secureStorage, 'removeItem').mockImplementation(async key => {
      secrets.delete(key);
    });
    secrets.set('auth.accessToken', 'token').set('auth.authAction', 'API');
    secrets.set('auth.pinHash', 'hash').set('credit.pendingOperations', operations);
  });
  afterAll(() => jest.restoreAllMocks());

  test('the first start on an iPhone deletes the secrets of an earlier installation', async () => {
    expect((await start()).getState().auth).toMatchObject({accessToken: null, pinHash: null});
    expect(secrets.size).toBe(0);
  });

  test('on Android, stored secrets are kept even if plain storage is empty', async () => {
    platform = 'android';
    expect((await start()).getState().auth).toMatchObject({accessToken: 'token', pinHash: 'hash'});
    expect(secrets.get('credit.pendingOperations')).toBe(operations);
  });

  test.each(['installed', 'temporary_user_uuid', 'userToken'])(
    'after an update on an iPhone, stored secrets are kept if plain storage contains `%s`',
    async trace => {
      await plainStorage.setItem(trace, 'here');
      expect((await start()).getState().auth).toMatchObject({
        accessToken: 'token',
        pinHash: 'hash',
      });
      // The first start has stored `installed`, so the second one keeps the secrets too.
      expect((await start()).getState().auth.accessToken).toBe('token');
    },
  );
});
