import {
  buildScreenAnew,
  complaints,
  getLibrary,
  LONGEST_RUN_MS,
  signIn,
  startApp,
  TIMEOUT,
} from './app';
import {leaveApp, returnToApp} from './device';

const getReactNative = (): typeof import('react-native') => require('react-native');
const getCalls = (module: string, name: string): unknown[][] =>
  jest.mocked(getReactNative().NativeModules[module][name]).mock.calls;

const countReturns = () =>
  getCalls('NativeRNFBTurboAnalytics', 'logEvent').filter(
    ([name, params]) => name === 'app_state_change' && JSON.stringify(params).includes('"active"'),
  ).length;

test(
  'a push message is shown from the first sign-in on, and each return to the app counts once',
  async () => {
    process.env.EXPO_PUBLIC_GOOGLE_SERVICES_FILE_ANDROID = 'set';
    process.env.EXPO_PUBLIC_GOOGLE_SERVICES_FILE_IOS = 'set';
    await startApp();
    await buildScreenAnew();
    await signIn();
    const {waitFor} = getLibrary();
    await waitFor(() => {
      const message = {messageId: '7', notification: {title: 'Paga hoy'}};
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
    expect(complaints).toEqual([]);
  },
  LONGEST_RUN_MS,
);
