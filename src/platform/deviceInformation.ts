import {getCalendars, getLocales} from 'expo-localization';
import {randomUuid} from '#/platform/randomUuid';

const DEVICE_ID_KEY = 'device_id';

function getDeviceId(): string {
  const held = localStorage.getItem(DEVICE_ID_KEY);
  if (held) {
    return held;
  }
  const made = randomUuid();
  localStorage.setItem(DEVICE_ID_KEY, made);
  return made;
}

/** What the device says of itself and of the app that runs on it. */
export const deviceInformation = {
  getDeviceId,
  getLocales,
  getCalendars,
  getSystemName: () => 'web',
  getSystemVersion: () =>
    navigator.userAgent.match(/(?:Chrome|Version|Firefox)\/([\d.]+)/)?.[1] ?? '',
  getManufacturer: () => navigator.vendor || 'unknown',
  getModel: () => 'browser',
  getVersion: () => '1.0.0',
  getBuildNumber: () => '1',
  getNativeBuildVersion: () => '1',
};
