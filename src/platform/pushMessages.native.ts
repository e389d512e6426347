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
import type {PushMessage} from './pushMessages';

export const pushMessages = {
  isAvailable: hasFirebase,

  register: () => registerDeviceForRemoteMessages(getMessaging()),

  requestPermission: async () =>
    devicePlatformIs('android')
      ? (await notificationPermission.request()) === 'granted'
      : (await requestPermission(getMessaging())) === AuthorizationStatus.AUTHORIZED,

  hasPermission: async () =>
    hasFirebase && (await hasPermission(getMessaging())) === AuthorizationStatus.AUTHORIZED,

  getToken: () => getToken(getMessaging()),

  subscribe: (onPushMessage: (message: PushMessage) => void) =>
    onMessage(getMessaging(), message => onPushMessage(message as PushMessage)),

  async unregister(): Promise<void> {
    await deleteToken(getMessaging());
    await unregisterDeviceForRemoteMessages(getMessaging());
  },
};
