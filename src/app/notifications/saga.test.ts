import {cameToFront} from '#/core/cameToFront';
import {navigationRef} from '#/core/navigation';
import {localNotifications} from '#/platform/localNotifications';
import {type PushMessage, pushMessages} from '#/platform/pushMessages';
import {loggedIn, logout, resumedSession, updateAuthState} from '#/session/auth/actions';
import {verifiedLockScreenPin} from '#/session/pin-lock/actions';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';

const listeners = new Set<(message: PushMessage) => void>();

beforeAll(() => {
  jest.useFakeTimers();
  backEnd.open();
  backEnd.responses = {
    'v2/bootstrap': {body: {user: {uuid: 'ana'}}},
    'device/state': {},
    'notifications/register': {},
    logout: {},
  };
  jest.replaceProperty(pushMessages, 'isAvailable', true);
  jest.spyOn(pushMessages, 'requestPermission').mockResolvedValue(true);
  jest.spyOn(pushMessages, 'hasPermission').mockResolvedValue(true);
  jest.spyOn(pushMessages, 'getToken').mockResolvedValue('address of this phone');
  jest.spyOn(pushMessages, 'subscribe').mockImplementation(listener => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
});

test('after several logins, a push message is shown once and causes one refetch', async () => {
  const unregister = jest.spyOn(pushMessages, 'unregister');
  const display = jest.spyOn(localNotifications, 'display');
  const log = jest.spyOn(console, 'log').mockImplementation();
  const store = createStore();

  const signIn = async () => {
    store.dispatch(updateAuthState({accessToken: 'token', authAction: 'API'}));
    store.dispatch(loggedIn());
    await wait();
  };
  const receive = async (message: PushMessage) => {
    backEnd.requests = [];
    display.mockClear();
    for (const listener of listeners) {
      listener(message);
    }
    await wait();
    return {shown: display.mock.calls.length, requests: backEnd.requests.map(({path}) => path)};
  };
  const payment = {messageId: '7', notification: {title: 'Paga hoy', body: 'Vence tu pago'}};

  await signIn();
  expect(backEnd.requests).toContainEqual(
    expect.objectContaining({
      path: 'notifications/register',
      body: {token: 'address of this phone'},
    }),
  );
  await signIn();
  expect(await receive(payment)).toEqual({shown: 1, requests: ['v2/bootstrap']});
  expect(display).toHaveBeenCalledWith(
    expect.objectContaining({
      id: '7',
      title: 'Paga hoy',
      android: expect.objectContaining({channelId: 'co.co.tavu', color: '#067BF2'}),
    }),
  );
  expect(JSON.stringify(log.mock.calls)).not.toContain('Vence tu pago');
  expect(await receive({messageId: '8'})).toEqual({shown: 0, requests: ['v2/bootstrap']});

  store.dispatch(logout());
  await wait();
  expect(unregister).toHaveBeenCalledTimes(1);
  expect(await receive(payment)).toEqual({shown: 0, requests: []});

  await signIn();
  expect(await receive(payment)).toEqual({shown: 1, requests: ['v2/bootstrap']});
});

test('a failed registration for push messages is retried, and the permission prompt still opens', async () => {
  const store = createStore();
  const requests = () => backEnd.countRequestsTo('notifications/register');
  const comeBack = async () => {
    store.dispatch(cameToFront());
    await wait();
  };
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(pushMessages, 'isPermissionUndetermined').mockResolvedValueOnce(true);
  jest.spyOn(pushMessages, 'register').mockRejectedValueOnce(new Error('registration-timeout'));
  const requestPermission = jest.mocked(pushMessages.requestPermission).mockClear();
  backEnd.requests = [];

  store.dispatch(resumedSession());
  await wait();
  expect(requestPermission).not.toHaveBeenCalled();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'current', 'get').mockReturnValue({} as never);
  store.dispatch(verifiedLockScreenPin());
  await wait();
  expect(requestPermission).toHaveBeenCalledTimes(1);
  expect(requests()).toBe(0);

  backEnd.responses['notifications/register'] = {status: 0};
  await comeBack();
  backEnd.responses['notifications/register'] = {};
  await comeBack();
  await comeBack();
  expect(requests()).toBe(2);
});

test('if the user allows notifications later, push messages are shown from then on', async () => {
  listeners.clear();
  const store = createStore();
  jest.spyOn(console, 'log').mockImplementation();
  jest.mocked(pushMessages.requestPermission).mockResolvedValue(false);
  jest.mocked(pushMessages.hasPermission).mockResolvedValue(false);
  backEnd.requests = [];
  store.dispatch(loggedIn());
  await wait();
  store.dispatch(cameToFront());
  await wait();
  expect(backEnd.countRequestsTo('notifications/register')).toBe(0);
  expect(listeners.size).toBe(0);

  jest.mocked(pushMessages.hasPermission).mockResolvedValue(true);
  store.dispatch(cameToFront());
  await wait();
  expect(backEnd.countRequestsTo('notifications/register')).toBe(1);
  expect(listeners.size).toBe(1);
  store.dispatch(cameToFront());
  await wait();
  expect(backEnd.countRequestsTo('notifications/register')).toBe(1);
});
