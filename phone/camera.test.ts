import {
  getLibrary,
  hasNativeView,
  loggedErrors,
  openRoute,
  press,
  signIn,
  startApp,
  TEST_TIMEOUT_MS,
  TIMEOUT,
} from './app';
import {device} from './device';

test(
  'a barcode scanner that opens during another permission dialog requests the camera afterwards',
  async () => {
    await startApp();
    await signIn();
    await openRoute('BillPayHubAvailableProducts');
    await press(/Luz Serrana/);

    const {
      getGeolocationData,
    }: typeof import('#/platform/location') = require('#/platform/location');
    device.shownDialogs = [];
    device.grantedPermissions.clear();
    device.dialogMs = 3000;
    const position = getGeolocationData({canPromptUser: true});
    await press('Escanear código');
    await getLibrary().waitFor(
      () => expect(hasNativeView('ViewManagerAdapter_ExpoCamera')).toBe(true),
      TIMEOUT,
    );
    await position;
    expect(device.shownDialogs).toEqual(['location', 'camera']);
    expect(loggedErrors).toEqual([]);
  },
  TEST_TIMEOUT_MS,
);
