import {getLibrary, loggedErrors, TIMEOUT} from './app';

test('a rejected promise that nothing catches reaches the crash reports', async () => {
  process.env.EXPO_PUBLIC_GOOGLE_SERVICES_FILE_ANDROID = 'set';
  process.env.EXPO_PUBLIC_GOOGLE_SERVICES_FILE_IOS = 'set';
  const enablePromiseRejectionTracker = jest.fn();
  Object.assign(globalThis, {__DEV__: false, HermesInternal: {enablePromiseRejectionTracker}});
  const {
    crashReports,
  }: typeof import('#/platform/crashReports') = require('#/platform/crashReports');
  crashReports.start();
  const [{onUnhandled}] = enablePromiseRejectionTracker.mock.lastCall;
  onUnhandled(1, new Error('Nothing caught this'));
  // The fake native module logs each crash report.
  await getLibrary().waitFor(() => {
    expect(loggedErrors).toEqual([expect.stringContaining('Nothing caught this')]);
  }, TIMEOUT);
});
