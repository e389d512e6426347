import {
  find,
  getLibrary,
  loadApp,
  loggedErrors,
  openRoute,
  press,
  pressAlertButton,
  recreateActivity,
  signIn,
  startApp,
  TEST_TIMEOUT_MS,
  TIMEOUT,
  typePin,
} from './app';
import {device, leaveApp, returnToApp} from './device';

const getReactNative = (): typeof import('react-native') => require('react-native');
const getCalls = (module: string, name: string): unknown[][] =>
  jest.mocked(getReactNative().NativeModules[module][name]).mock.calls;

const countReturns = () =>
  getCalls('NativeRNFBTurboAnalytics', 'logEvent').filter(
    ([name, params]) => name === 'app_state_change' && JSON.stringify(params).includes('"active"'),
  ).length;

test(
  'push messages are shown after the first sign-in, and each return to the app is reported once',
  async () => {
    process.env.EXPO_PUBLIC_GOOGLE_SERVICES_FILE_ANDROID = 'set';
    process.env.EXPO_PUBLIC_GOOGLE_SERVICES_FILE_IOS = 'set';
    await startApp();
    await recreateActivity();
    expect(globalThis.expo.modules.ExpoSplashScreen?.hide).toHaveBeenCalledTimes(2);
    await signIn();
    const {waitFor} = getLibrary();
    await waitFor(() => {
      const notification = {title: 'Paga hoy', body: 'Así evitas un recargo'};
      const message = {messageId: '7', notification};
      getReactNative().DeviceEventEmitter.emit('rnfb_messaging_message_received', message);
      expect(getCalls('NotifeeApiModule', 'displayNotification')).toContainEqual([
        expect.objectContaining(message.notification),
      ]);
    }, TIMEOUT);

    const returned = countReturns();
    leaveApp();
    returnToApp();
    await waitFor(() => expect(countReturns()).toBeGreaterThan(returned), TIMEOUT);
    expect(countReturns()).toBe(returned + 1);
    expect(loggedErrors).toEqual([]);
  },
  TEST_TIMEOUT_MS,
);

test(
  'a push message to the closed app sends no requests',
  async () => {
    await loadApp();
    jest.mocked(fetch).mockClear();
    await new Promise(resolve => setTimeout(resolve, 1000));
    expect(fetch).not.toHaveBeenCalled();
  },
  TEST_TIMEOUT_MS,
);

test(
  'if the stored session cannot be read, the app offers to sign in, and resumes the session later',
  async () => {
    device.failingReads = Number.POSITIVE_INFINITY;
    await startApp();
    await find('INICIAR SESIÓN');
    expect(loggedErrors).toEqual([expect.stringContaining('KeyStore exception')]);
    loggedErrors.length = 0;

    device.failingReads = 4;
    await startApp();
    await typePin('2580');
    await find('Crédito disponible');
    expect(device.failingReads).toBe(0);
    expect(loggedErrors).toEqual([]);
  },
  TEST_TIMEOUT_MS,
);

test(
  'a logout closes dialogs, and deletes the notifications and the push token',
  async () => {
    const {waitFor} = getLibrary();
    await openRoute('AccountSettings');
    await press('Cerrar sesión');
    await pressAlertButton('Sí');
    await find('INICIAR SESIÓN');
    expect(globalThis.expo.modules.Dialogs?.close).toHaveBeenCalled();
    await waitFor(() => expect(device.hasPushToken).toBe(false), TIMEOUT);
    expect(getCalls('NotifeeApiModule', 'cancelAllNotifications')).not.toEqual([]);
  },
  TEST_TIMEOUT_MS,
);
