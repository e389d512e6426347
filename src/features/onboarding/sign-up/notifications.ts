import {emitAnalyticEventAction} from '#/core/analytics';
import {storeReference} from '#/core/storeReference';
import {notificationPermission} from '#/platform/notificationPermission';

const warn = (error: unknown) =>
  console.warn('The permission to notify could not be asked for', error);

async function askForPermission() {
  const isGranted = (await notificationPermission.request()) === 'granted';
  const name = isGranted ? 'NOTIFICATION_PERMISSIONS_GRANTED' : 'NOTIFICATION_PERMISSIONS_DENIED';
  storeReference.dispatch(emitAnalyticEventAction({name}));
}

/**
 * Asks for permission to send notifications, unless it is already granted. Doesn't wait for the user's
 * decision. Returns false if the current permission can't be read.
 */
export async function reqNotifications(): Promise<boolean> {
  try {
    if ((await notificationPermission.check()) !== 'granted') {
      askForPermission().catch(warn);
    }
    return true;
  } catch (error) {
    warn(error);
    return false;
  }
}
