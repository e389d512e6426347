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
/** The last person's token must be gone before the next one gets theirs. */
let unregistered = Promise.resolve();

async function unregister() {
  // Without a network the token can't be given up; the device itself can still stop listening.
  await call(() => deleteToken(getMessaging()));
  await call(() => unregisterDeviceForRemoteMessages(getMessaging()));
}

export const pushMessages = {
  isAvailable: hasFirebase,

  async register(): Promise<void> {
    await unregistered;
    await registerDeviceForRemoteMessages(getMessaging());
  },

  requestPermission: async () =>
    devicePlatformIs('android')
      ? (await notificationPermission.request()) === 'granted'
      : (await requestPermission(getMessaging())) === AuthorizationStatus.AUTHORIZED,

  hasPermission: async () =>
    (await call(() => hasPermission(getMessaging()))) === AuthorizationStatus.AUTHORIZED,

  getToken: async () => getToken(getMessaging()),

  subscribe: (onPushMessage: (message: PushMessage) => void) =>
    onMessage(getMessaging(), message => onPushMessage(message as PushMessage)),

  unregister(): Promise<void> {
    unregistered = unregister();
    return unregistered;
  },
};
