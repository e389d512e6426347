import {unauthenticated} from '#/api/gateActions';
import {navigationRef} from '#/core/navigation';
import {hostToasts} from '#/core/toasts';
import * as devicePlatform from '#/platform/devicePlatformIs';
import {plainStorage} from '#/platform/plainStorage';
import {sealedStorage} from '#/platform/sealedStorage';
import {secureStorage} from '#/platform/secureStorage';
import {updateNewPinAction} from '#/session/update-pin/actions';
import {readAlert} from '#/testing/alert';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import * as actions from './actions';

const settle = () => jest.advanceTimersByTimeAsync(0);

beforeAll(() => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(false);
});

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
  backEnd.open();
  backEnd.answers = {logout: {}, 'v2/bootstrap': {body: {user: {uuid: 'ana'}}}, 'device/state': {}};
});

afterEach(() => jest.useRealTimers());

async function start() {
  const store = createStore();
  store.dispatch(actions.appStarted());
  await settle();
  return store;
}

test('a first start is signed out', async () => {
  const {auth} = (await start()).getState();
  expect(auth).toMatchObject({hasLoadedStoredAccessToken: true, accessToken: null, pinHash: null});
});

test('a stored session comes back, and a logout removes it for good', async () => {
  const first = await start();
  first.dispatch(actions.updateAuthState({accessToken: 'token', authAction: 'API'}));
  first.dispatch(actions.gotNewPinHash('hash'));
  await settle();

  const second = await start();
  expect(second.getState().auth).toMatchObject({accessToken: 'token', pinHash: 'hash'});
  expect(second.getState().bootstrap.payload?.user?.uuid).toBe('ana');
  sessionStorage.setItem('a basket in the page of a shop', 'shoes');
  const hideToasts = jest.fn();
  hostToasts(() => {}, hideToasts);
  second.dispatch(actions.logout());
  second.dispatch(actions.logout());
  await settle();
  expect(backEnd.countOf('logout')).toBe(1);
  // Nothing of the person is left, in the store or on the phone.
  expect(second.getState().auth).toMatchObject({accessToken: null, pinHash: null});
  expect(second.getState().bootstrap).toMatchObject({payload: null, isLoading: false});
  expect(sessionStorage).toHaveLength(0);
  expect(hideToasts).toHaveBeenCalled();
  expect((await start()).getState().auth.accessToken).toBeNull();
});

test('a session that the back end has ended by itself is left without a word', async () => {
  const store = await start();
  store.dispatch(actions.updateAuthState({accessToken: 'token', authAction: 'API'}));
  backEnd.answers.logout = {status: 401};
  store.dispatch(actions.logout());
  await settle();
  expect(store.getState().auth).toMatchObject({accessToken: null, isLoggingOut: false});
  expect(readAlert()).toBe('');
});

test('the back end hears of a logout once it can, but not while somebody is signed in', async () => {
  const store = await start();
  store.dispatch(actions.updateAuthState({accessToken: 'token', authAction: 'API'}));
  await settle();
  backEnd.answers.logout = {status: 503};
  store.dispatch(actions.logout());
  await settle();
  expect(store.getState().auth).toMatchObject({accessToken: null, isLoggingOut: false});
  expect(readAlert()).toBe('');
  // Whoever uses this browser next must not find the token that is still good.
  expect(JSON.stringify({...localStorage})).not.toContain('token');

  // It may be the same person who signs in, and the back end ends all their sessions.
  store.dispatch(actions.setCredentials({accessToken: 'next', authAction: 'LOGIN'}));
  backEnd.answers.logout = {};
  backEnd.requests = [];
  await jest.advanceTimersByTimeAsync(60_000);
  expect(backEnd.countOf('logout')).toBe(0);
  // The app starts anew, with nobody signed in.
  await start();
  expect(backEnd.countOf('logout')).toBe(1);
  await start();
  expect(backEnd.countOf('logout')).toBe(1);
});

test('a logout that the phone can not strike out is told again by the next start alone', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const store = await start();
  store.dispatch(actions.updateAuthState({accessToken: 'token', authAction: 'API'}));
  await settle();
  const {setItem} = sealedStorage;
  jest
    .spyOn(sealedStorage, 'setItem')
    .mockImplementationOnce(setItem)
    .mockRejectedValueOnce(new Error('full'));
  store.dispatch(actions.logout());
  await settle();
  expect(backEnd.countOf('logout')).toBe(1);
  await start();
  expect(backEnd.countOf('logout')).toBe(2);
});

test('a token that is good for one step alone is not stored', async () => {
  (await start()).dispatch(actions.updateAuthState({accessToken: 'step', authAction: 'LOGIN'}));
  await settle();
  expect((await start()).getState().auth.accessToken).toBeNull();
});

test('the session of an older version moves to its new place', async () => {
  await plainStorage.setItem('userToken', 'old token');
  await plainStorage.setItem('pinHash', 'old hash');
  const {auth} = (await start()).getState();
  expect(auth).toMatchObject({accessToken: 'old token', authAction: 'API', pinHash: 'old hash'});
  expect(await secureStorage.getItem('auth.accessToken')).toBe('old token');
  expect(await plainStorage.getItem('userToken')).toBeNull();
});

test('an old session is kept when it can not be moved, and the app starts all the same', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await plainStorage.setItem('userToken', 'old token');
  const setItem = jest.spyOn(secureStorage, 'setItem').mockRejectedValue(new Error('locked'));
  expect((await start()).getState().auth.hasLoadedStoredAccessToken).toBe(true);
  expect(await plainStorage.getItem('userToken')).toBe('old token');
  setItem.mockRestore();
});

test('a key that can not be removed is emptied, and the others go', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const store = await start();
  store.dispatch(actions.updateAuthState({accessToken: 'token', authAction: 'API'}));
  store.dispatch(actions.gotNewPinHash('hash'));
  await settle();
  const removeItem = jest.spyOn(secureStorage, 'removeItem').mockImplementation(async key => {
    if (key === 'auth.accessToken') {
      throw new Error('busy');
    }
    localStorage.removeItem(key);
  });
  store.dispatch(actions.logout());
  await settle();
  expect(localStorage.getItem('auth.accessToken')).toBe('');
  expect(localStorage.getItem('auth.pinHash')).toBeNull();
  removeItem.mockRestore();
});

test('a refused token ends the session, but not while the PIN is being changed', async () => {
  const store = await start();
  store.dispatch(actions.updateAuthState({accessToken: 'token', authAction: 'API'}));
  store.dispatch(updateNewPinAction('25'));
  store.dispatch(unauthenticated('Entra de nuevo'));
  await settle();
  expect(store.getState().auth.accessToken).toBe('token');
  store.dispatch(updateNewPinAction(''));
  store.dispatch(unauthenticated('Entra de nuevo'));
  await settle();
  expect(store.getState().auth.accessToken).toBeNull();
});

describe('secrets that outlive the app on an iPhone', () => {
  const secrets = new Map<string, string>();
  let platform: string;

  beforeEach(() => {
    platform = 'ios';
    jest.spyOn(devicePlatform, 'devicePlatformIs').mockImplementation(name => name === platform);
    jest.spyOn(secureStorage, 'getItem').mockImplementation(async key => secrets.get(key) ?? null);
    jest.spyOn(secureStorage, 'removeItem').mockImplementation(async key => {
      secrets.delete(key);
    });
    secrets.set('auth.accessToken', 'token').set('auth.authAction', 'API');
    secrets.set('auth.pinHash', 'hash').set('credit.underWay', '[]');
    secrets.set('credit.leftBehind', '{}');
  });
  afterAll(() => jest.restoreAllMocks());

  test('are forgotten by a new installation', async () => {
    expect((await start()).getState().auth).toMatchObject({accessToken: null, pinHash: null});
    expect(secrets.size).toBe(0);
  });

  test('stay on Android, where an empty plain storage may only have been damaged', async () => {
    platform = 'android';
    expect((await start()).getState().auth).toMatchObject({accessToken: 'token', pinHash: 'hash'});
    expect(secrets.get('credit.underWay')).toBe('[]');
  });

  test.each(['installed', 'temporary_user_uuid', 'userToken'])(
    'stay after an update, which finds `%s`',
    async trace => {
      await plainStorage.setItem(trace, 'here');
      expect((await start()).getState().auth).toMatchObject({
        accessToken: 'token',
        pinHash: 'hash',
      });
      // The next update finds what this start leaves.
      expect((await start()).getState().auth.accessToken).toBe('token');
    },
  );
});
