import {Platform} from 'react-native';

type Permission = 'camera' | 'contacts' | 'location' | 'notices' | 'tracking';

const isAndroid = Platform.OS === 'android';
/** After this many denials, the system doesn't show its dialog again. */
const MAX_DENIALS = isAndroid ? 2 : 1;

/** The state of the phone and the behaviour of its user. A restart of the app changes neither. */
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
  /** If false, Android shows a dialog for turning the location on, and the user declines. */
  isLocationOn: true,
  /**
   * What the screen reader speaks by itself: announcements, and texts that get its focus, which begin with
   * "→".
   */
  spoken: [] as string[],
  clipboard: '',
  isOnline: true,
  /** Whether the phone can receive push messages for a user. */
  hasPushToken: false,
  /**
   * Google's integrity check of the phone. "BUSY" lasts for one request, and "EXPIRED" until the app
   * prepares the check again.
   */
  integrityCheck: 'READY' as 'READY' | 'BUSY' | 'EXPIRED' | 'MISSING',
  /** The URLs of the files that the app has stored. */
  files: new Set<string>(),
  /** The number in the card field of the payment service. */
  cardNumber: '',
  /**
   * Whether the user closes the bank's page. If not, they approve each payment there. Android loses the
   * result when the page is closed, as it does after it has recreated the app's activity.
   */
  closesBankPage: false,
  /** The URLs that the app has opened in other apps. */
  openedUrls: [] as string[],
  /** The commands that the app has sent to its web views, such as "reload". */
  pageCommands: [] as string[],
};

type AppState = 'active' | 'inactive' | 'background';

// `startApp` resets the modules, so each start of the app has another emitter.
const getEmitter = () =>
  (require('react-native') as typeof import('react-native')).DeviceEventEmitter;

export const listenToDevice = (event: string, listener: (value: unknown) => void) =>
  getEmitter().addListener(event, listener);

const emitState = (state: AppState) => getEmitter().emit('appStateDidChange', {app_state: state});

/** Simulates switching to another app. */
export const leaveApp = () => emitState('background');
export const returnToApp = () => emitState('active');

/** Simulates a dialog of the system. While it is open, the app is not active. */
export async function showSystemDialog<Result>(getResult: () => Result): Promise<Result> {
  emitState(isAndroid ? 'background' : 'inactive');
  await new Promise(resolve => setTimeout(resolve, device.dialogMs));
  // The result arrives just before the app is active again.
  setTimeout(returnToApp);
  return getResult();
}

const countRequests = (permission: Permission) =>
  device.shownDialogs.filter(shownDialogs => shownDialogs === permission).length;

/** Returns the status of a permission, in the form that the Expo packages use. */
export function checkPermission(permission: Permission) {
  const granted = device.grantedPermissions.has(permission);
  const refusals = countRequests(permission);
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
    // Android handles one request at a time, and never responds to a second one.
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

/** The ids of the subscriptions to the location. */
export const locationWatches = new Set<number>();

export function emitLocation() {
  for (const watchId of device.isLocationOn ? locationWatches : []) {
    getEmitter().emit('Expo.locationChanged', {watchId, location: {timestamp: Date.now()}});
  }
}
