import {
  AuthorizationStatus,
  deleteToken,
  getMessaging,
  getToken,
  hasPermission,
  onMessage,
  registerDeviceForRemoteMessages,
  requestPermission,
  unregisterDeviceForRemoteMessages,
} from '@react-native-firebase/messaging';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {hasFirebase} from '#/platform/hasFirebase';
import {notificationPermission} from '#/platform/notificationPermission';
import {outsideService} from '#/platform/outsideService';
import type {PushMessage} from './pushMessages';

const call = outsideService(hasFirebase);
const readPermission = () => call(() => hasPermission(getMessaging()));

export const pushMessages = {
  isAvailable: hasFirebase,

  async register(): Promise<void> {
    await registerDeviceForRemoteMessages(getMessaging());
  },

  requestPermission: async () =>
    devicePlatformIs('android')
      ? (await notificationPermission.request()) === 'granted'
      : (await requestPermission(getMessaging())) === AuthorizationStatus.AUTHORIZED,

  hasPermission: async () => (await readPermission()) === AuthorizationStatus.AUTHORIZED,

  isPermissionUndetermined: async () =>
    (await readPermission()) === AuthorizationStatus.NOT_DETERMINED,

  getToken: async () => getToken(getMessaging()),

  subscribe: (onPushMessage: (message: PushMessage) => void) =>
    onMessage(getMessaging(), message => onPushMessage(message as PushMessage)),

  async unregister(): Promise<void> {
    await call(() => deleteToken(getMessaging()));
    // This stops an iPhone from receiving messages, even if the token couldn't be deleted.
    await call(() => unregisterDeviceForRemoteMessages(getMessaging()));
  },
};
