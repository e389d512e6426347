import {PermissionsAndroid, Platform} from 'react-native';
import {plainStorage} from '#/platform/plainStorage';
import {promptInTurn} from '#/platform/promptInTurn';
import type {NotificationPermissionStatus} from './notificationPermission';

const {POST_NOTIFICATIONS} = PermissionsAndroid.PERMISSIONS;
const FIRST_API_LEVEL_WITH_PERMISSION = 33;
/**
 * The storage key for whether Android no longer prompts the user. It has to be stored, because Android only
 * reports this in response to a request.
 */
const BLOCKED_KEY = 'notification_permission_blocked';

const isNeeded = () => Number(Platform.Version) >= FIRST_API_LEVEL_WITH_PERMISSION;

export const notificationPermission = {
  async check(): Promise<NotificationPermissionStatus> {
    if (!isNeeded() || (await PermissionsAndroid.check(POST_NOTIFICATIONS))) {
      return 'granted';
    }
    return (await plainStorage.getItem(BLOCKED_KEY)) ? 'blocked' : 'denied';
  },

  async request(): Promise<NotificationPermissionStatus> {
    if (!isNeeded()) {
      return 'granted';
    }
    const result = await promptInTurn(POST_NOTIFICATIONS, () =>
      PermissionsAndroid.request(POST_NOTIFICATIONS),
    );
    if (result === 'never_ask_again') {
      await plainStorage.setItem(BLOCKED_KEY, 'true');
      return 'blocked';
    }
    await plainStorage.removeItem(BLOCKED_KEY);
    return result;
  },
};
