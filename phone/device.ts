import {Platform} from 'react-native';

type Permission = 'camera' | 'contacts' | 'location' | 'notices' | 'tracking';

const isAndroid = Platform.OS === 'android';
/** After as many refusals the system doesn't show its dialog again. */
const MAX_DENIALS = isAndroid ? 2 : 1;
const DIALOG_MS = 30;

/** The phone and the person who holds it. Both stay when the app starts anew. */
export const device = {
  /** What the person doesn't allow when a dialog of the system asks. */
  refuses: new Set<Permission>(),
  /** What they have allowed, in a dialog or in the system's settings. */
  allowed: new Set<Permission>(),
  /** The dialogs that the system has shown. */
  asked: [] as (Permission | 'turn location on')[],
  /** While it is off, Android asks to turn it on, and the person declines. */
  isLocationOn: true,
  /**
   * What a screen reader tells without being asked, in order: what is announced, and the texts that
   * it is led to, which begin with "→".
   */
  spoken: [] as string[],
  clipboard: '',
  isOnline: true,
  /** Whether push messages for somebody reach the phone. */
  hasPushToken: false,
  /**
   * Google's integrity check of the phone. "BUSY" lasts for one request, and "EXPIRED" until the app
   * prepares the check again.
   */
  integrityCheck: 'READY' as 'READY' | 'BUSY' | 'EXPIRED' | 'MISSING',
  /** The addresses of files that the app has written. */
  files: new Set<string>(),
  /** The number in the field of the card service. */
  cardNumber: '',
  /** Whether the person closes the page of their bank. Otherwise they approve each payment there. */
  closesBank: false,
  /** The addresses that went to other apps. */
  opened: [] as string[],
  /** What the app has told its web views to do, such as "reload". */
  pageCommands: [] as string[],
};

type AppState = 'active' | 'inactive' | 'background';

// Each start of the app has one of its own.
const getEmitter = () =>
  (require('react-native') as typeof import('react-native')).DeviceEventEmitter;

export const listenToDevice = (event: string, listener: (value: unknown) => void) =>
  getEmitter().addListener(event, listener);

const tellState = (state: AppState) => getEmitter().emit('appStateDidChange', {app_state: state});

/** The person goes to another app. */
export const leaveApp = () => tellState('background');
export const returnToApp = () => tellState('active');

/** For as long as the system's dialog is open, the app is not in front. */
export async function answerDialog<Answer>(answer: () => Answer): Promise<Answer> {
  tellState(isAndroid ? 'background' : 'inactive');
  await new Promise(resolve => setTimeout(resolve, DIALOG_MS));
  // The answer comes just before the app is in front again.
  setTimeout(returnToApp);
  return answer();
}

const countRefusals = (permission: Permission) =>
  device.asked.filter(asked => asked === permission).length;

/** What the packages for Expo say of a permission. */
export function checkPermission(permission: Permission) {
  const granted = device.allowed.has(permission);
  const refusals = countRefusals(permission);
  const status = granted ? 'granted' : refusals > 0 ? 'denied' : 'undetermined';
  return {granted, status, canAskAgain: granted || refusals < MAX_DENIALS, expires: 'never'};
}

let isAsking = false;

export async function requestPermission(permission: Permission) {
  const {granted, canAskAgain} = checkPermission(permission);
  if (granted || !canAskAgain) {
    return checkPermission(permission);
  }
  if (isAsking && isAndroid) {
    // Android answers one question at a time, and forgets the other.
    return new Promise<never>(() => {});
  }
  isAsking = true;
  return answerDialog(() => {
    isAsking = false;
    device.asked.push(permission);
    if (!device.refuses.has(permission)) {
      device.allowed.add(permission);
    }
    return checkPermission(permission);
  });
}

/** By their numbers, who wants to hear where the phone is. */
export const locationWatches = new Set<number>();

export function tellLocation() {
  for (const watchId of device.isLocationOn ? locationWatches : []) {
    getEmitter().emit('Expo.locationChanged', {watchId, location: {timestamp: Date.now()}});
  }
}
