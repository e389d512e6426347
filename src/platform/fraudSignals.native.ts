import SiftReactNative from 'sift-react-native';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {outsideService} from '#/platform/outsideService';
import {settings} from '#/platform/settings';

const {accountId = '', beaconKey = '', address} = settings.sift;
const call = outsideService(Boolean(accountId && beaconKey));

export const fraudSignals = {
  start() {
    const account = devicePlatformIs('android') ? '%s' : '%@';
    call(() =>
      SiftReactNative.setSiftConfig(
        accountId,
        beaconKey,
        false,
        `${address}/v3/accounts/${account}/mobile_events`,
      ),
    );
  },
  setUserId(userId: string) {
    call(() => SiftReactNative.setUserId(userId));
  },
  upload() {
    call(() => SiftReactNative.upload());
  },
};
