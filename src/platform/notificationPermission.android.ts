import {PermissionsAndroid, Platform} from 'react-native';
import {plainStorage} from '#/platform/plainStorage';
import type {NotificationPermissionStatus} from './notificationPermission';

const {POST_NOTIFICATIONS} = PermissionsAndroid.PERMISSIONS;
const FIRST_API_LEVEL_THAT_ASKS = 33;
/** Android only says that it won't ask again in response to a request, so that is stored. */
const BLOCKED_KEY = 'notification_permission_blocked';

const isNeeded = () => Number(Platform.Version) >= FIRST_API_LEVEL_THAT_ASKS;

async function ask(): Promise<NotificationPermissionStatus> {
  const answer = await PermissionsAndroid.request(POST_NOTIFICATIONS);
  if (answer === 'never_ask_again') {
    await plainStorage.setItem(BLOCKED_KEY, 'true');
    return 'blocked';
  }
  await plainStorage.removeItem(BLOCKED_KEY);
  return answer;
}

let pending: Promise<NotificationPermissionStatus> | undefined;

export const notificationPermission = {
  isNeeded,

  async check(): Promise<NotificationPermissionStatus> {
    if (!isNeeded() || (await PermissionsAndroid.check(POST_NOTIFICATIONS))) {
      return 'granted';
    }
    return (await plainStorage.getItem(BLOCKED_KEY)) ? 'blocked' : 'denied';
  },

  /** While the system's dialog is open, a second request would count as refused. */
  async request(): Promise<NotificationPermissionStatus> {
    if (!isNeeded()) {
      return 'granted';
    }
    pending ??= ask().finally(() => {
      pending = undefined;
    });
    return pending;
  },
};
