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
  // The browser's own names: it loads tables before it can tell more of a language.
  getLocales: () =>
    navigator.languages.map(languageTag => ({
      languageTag,
      languageCode: languageTag.split('-')[0],
    })),
  getCalendars: () => [{timeZone: Intl.DateTimeFormat().resolvedOptions().timeZone}],
  getSystemName: () => 'web',
  getSystemVersion: () =>
    navigator.userAgent.match(/(?:Chrome|Version|Firefox)\/([\d.]+)/)?.[1] ?? '',
  getManufacturer: () => navigator.vendor || 'unknown',
  getModel: () => 'browser',
  getVersion: () => '1.0.0',
  getBuildNumber: () => '1',
  getNativeBuildVersion: () => '1',
  /** What led somebody to install the app, as the store tells it. */
  getInstallReferrer: () => '',
};
