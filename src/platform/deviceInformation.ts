import {randomUuid} from '#/platform/randomUuid';

const DEVICE_ID_KEY = 'device_id';

function getDeviceId(): string {
  const storedId = localStorage.getItem(DEVICE_ID_KEY);
  if (storedId) {
    return storedId;
  }
  const newId = randomUuid();
  localStorage.setItem(DEVICE_ID_KEY, newId);
  return newId;
}

/**
 * Returns the time zone. Prefers `Temporal`, because `Intl` first loads the browser's date formats, which is
 * slow.
 */
const getTimeZone = () =>
  globalThis.Temporal?.Now.timeZoneId() ?? Intl.DateTimeFormat().resolvedOptions().timeZone;

/** Information about the device and the installed app. */
export const deviceInformation = {
  getDeviceId,
  getLocales: () =>
    navigator.languages.map(languageTag => ({
      languageTag,
      languageCode: languageTag.split('-')[0],
    })),
  getCalendars: () => [{timeZone: getTimeZone()}],
  getSystemName: () => 'web',
  getSystemVersion: () =>
    navigator.userAgent.match(/(?:Chrome|Version|Firefox)\/([\d.]+)/)?.[1] ?? '',
  getManufacturer: () => navigator.vendor || 'unknown',
  getModel: () => 'browser',
  getVersion: () => '1.0.0',
  getBuildNumber: () => '1',
  getNativeBuildVersion: () => '1',
  getApplicationName: () => 'Tavu',
  getApplicationId: () => 'co.tavu.tavu',
  /** The app store's information about the link or ad that led to the installation. */
  getInstallReferrer: () => '',
};
