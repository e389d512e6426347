import {Platform} from 'react-native';

type Permission = 'camera' | 'contacts' | 'location' | 'notices' | 'tracking';

const isAndroid = Platform.OS === 'android';
/** After the user has denied a permission this often, the system doesn't show its dialog again. */
const MAX_DENIALS = isAndroid ? 2 : 1;

/** The state of the simulated phone, and how its user behaves. A restart of the app changes neither. */
export const device = {
  /** The permissions that the user denies in the system's dialogs. */
  deniedPermissions: new Set<Permission>(),
  /** The permissions that the user has granted, in a dialog or in the system's settings. */
  grantedPermissions: new Set<Permission>(),
  /** The dialogs that the system has shown. */
  shownDialogs: [] as (Permission | 'turn location on')[],
  /** How long the user takes to respond to a dialog of the system. */
  dialogMs: 30,
  /** How many of the next attempts to read a stored secret fail. */
  failingReads: 0,
  /**
   * Whether the phone's location is on. If not, Android shows a dialog that offers to turn it on, and the
   * user declines.
   */
  isLocationOn: true,
  /**
   * The spoken output of the screen reader: announcements, and the texts that it has focused. The latter begin
   * with "→".
   */
  spoken: [] as string[],
  clipboard: '',
  isOnline: true,
  /** Whether the phone is registered for push messages. */
  hasPushToken: false,
  /**
   * The state of Google's integrity check, which the sign-up needs. "BUSY" lasts for one request, and
   * "EXPIRED" until the app prepares the check again.
   */
  integrityCheck: 'READY' as 'READY' | 'BUSY' | 'EXPIRED' | 'MISSING',
  /** The URLs of the files that the app has stored. */
  files: new Set<string>(),
  /** The number that was typed into the payment service's card field. */
  cardNumber: '',
  /**
   * Whether the user closes the bank's page instead of approving a payment there. On Android, the app then
   * gets no result, as if the system had recreated the app's activity.
   */
  closesBankPage: false,
  /** The URLs that the app has opened in other apps. */
  openedUrls: [] as string[],
  /** The commands that the app has sent to its web views, such as "reload". */
  pageCommands: [] as string[],
};

type AppState = 'active' | 'inactive' | 'background';

function emitState(state: AppState) {
  // `startApp` resets all modules, so each start of the app has another emitter.
  const {DeviceEventEmitter}: typeof import('react-native') = require('react-native');
  DeviceEventEmitter.emit('appStateDidChange', {app_state: state});
}

/** Simulates switching to another app. */
export const leaveApp = () => emitState('background');
export const returnToApp = () => emitState('active');

/** Simulates a dialog of the system. While it is open, the app is not active. */
export async function showSystemDialog<Result>(getResult: () => Result): Promise<Result> {
  emitState(isAndroid ? 'background' : 'inactive');
  await new Promise(resolve => setTimeout(resolve, device.dialogMs));
  // The app gets the dialog's result just before it is active again.
  setTimeout(returnToApp);
  return getResult();
}

const countRequests = (permission: Permission) =>
  device.shownDialogs.filter(shownDialogs => shownDialogs === permission).length;

/**
 * Returns the status of a permission, in the format of the Expo packages. While an iPhone's location is off,
 * that permission counts as denied.
 */
export function checkPermission(permission: Permission) {
  const isOff = permission === 'location' && !isAndroid && !device.isLocationOn;
  const granted = !isOff && device.grantedPermissions.has(permission);
  const refusals = isOff ? MAX_DENIALS : countRequests(permission);
  const status = granted ? 'granted' : refusals > 0 ? 'denied' : 'undetermined';
  return {granted, status, canAskAgain: granted || refusals < MAX_DENIALS, expires: 'never'};
}

let isDialogOpen = false;

export async function requestPermission(permission: Permission) {
  const {granted, canAskAgain} = checkPermission(permission);
  if (granted || !canAskAgain) {
    return checkPermission(permission);
  }
  if (isDialogOpen && isAndroid) {
    // Android shows one permission dialog at a time. It never responds to a second request.
    return new Promise<never>(() => {});
  }
  isDialogOpen = true;
  return showSystemDialog(() => {
    isDialogOpen = false;
    device.shownDialogs.push(permission);
    if (!device.deniedPermissions.has(permission)) {
      device.grantedPermissions.add(permission);
    }
    return checkPermission(permission);
  });
}
