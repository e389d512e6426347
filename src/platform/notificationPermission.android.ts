import {PermissionsAndroid, Platform} from 'react-native';
import {plainStorage} from '#/platform/plainStorage';
import {promptInTurn} from '#/platform/promptInTurn';
import type {NotificationPermissionStatus} from './notificationPermission';

const {POST_NOTIFICATIONS} = PermissionsAndroid.PERMISSIONS;
const FIRST_API_LEVEL_WITH_PERMISSION = 33;
/**
 * The storage key for the result of the latest request. It has to be stored, because Android only reports in
 * response to a request that it no longer prompts the user.
 */
const RESULT_KEY = 'notification_permission_result';

const isNeeded = () => Number(Platform.Version) >= FIRST_API_LEVEL_WITH_PERMISSION;

export const notificationPermission = {
  async check(): Promise<NotificationPermissionStatus> {
    if (!isNeeded() || (await PermissionsAndroid.check(POST_NOTIFICATIONS))) {
      return 'granted';
    }
    return (await plainStorage.getItem(RESULT_KEY)) === 'blocked' ? 'blocked' : 'denied';
  },

  async request(): Promise<NotificationPermissionStatus> {
    if (!isNeeded()) {
      return 'granted';
    }
    const result = await promptInTurn(POST_NOTIFICATIONS, () =>
      PermissionsAndroid.request(POST_NOTIFICATIONS),
    );
    if (result === 'never_ask_again' && !(await plainStorage.getItem(RESULT_KEY))) {
      // The user has closed the first prompt without a choice, so Android will show it again.
      return 'denied';
    }
    const status = result === 'never_ask_again' ? 'blocked' : result;
    await plainStorage.setItem(RESULT_KEY, status);
    return status;
  },
};
