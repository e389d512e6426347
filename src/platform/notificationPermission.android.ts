import {PermissionsAndroid, Platform} from 'react-native';
import {plainStorage} from '#/platform/plainStorage';
import {promptInTurn} from '#/platform/promptInTurn';
import type {NotificationPermissionStatus} from './notificationPermission';

const {POST_NOTIFICATIONS} = PermissionsAndroid.PERMISSIONS;
const FIRST_API_LEVEL_THAT_ASKS = 33;
/** Android only says that it won't ask again in response to a request, so that is stored. */
const BLOCKED_KEY = 'notification_permission_blocked';

const isNeeded = () => Number(Platform.Version) >= FIRST_API_LEVEL_THAT_ASKS;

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
    const answer = await promptInTurn(POST_NOTIFICATIONS, () =>
      PermissionsAndroid.request(POST_NOTIFICATIONS),
    );
    if (answer === 'never_ask_again') {
      await plainStorage.setItem(BLOCKED_KEY, 'true');
      return 'blocked';
    }
    await plainStorage.removeItem(BLOCKED_KEY);
    return answer;
  },
};
