import {deviceInformation} from '#/platform/deviceInformation';

let deviceHeaders: Record<string, string> | undefined;

/** Removes what isn't printable ASCII, because Android can't send it in a header. */
const toHeaderValue = (text: string) => text.replace(/[^ -~]/g, '');

function readDeviceHeaders(): Record<string, string> {
  const id = deviceInformation.getDeviceId();
  const timeZone = deviceInformation.getCalendars()[0]?.timeZone;
  return {
    'Accept-Language': deviceInformation.getLocales()[0]?.languageCode || 'es',
    'x-device-id': id,
    'x-device-os-id': id,
    'x-device-platform': deviceInformation.getSystemName(),
    'x-device-manufacturer': toHeaderValue(deviceInformation.getManufacturer()),
    'x-device-model': toHeaderValue(deviceInformation.getModel()),
    'x-app-version-code': deviceInformation.getBuildNumber(),
    'x-app-version': deviceInformation.getVersion(),
    'x-app-version-code-variation': deviceInformation.getNativeBuildVersion(),
    ...(timeZone && {'x-device-timezone': timeZone}),
    'x-device-os-version': toHeaderValue(deviceInformation.getSystemVersion()),
  };
}

/** The headers about the device and the app, read once and sent with every request. */
export const HeadersSingleton = {
  getHeaders(): Record<string, string> {
    deviceHeaders ??= readDeviceHeaders();
    return {Accept: 'application/json', ...deviceHeaders};
  },
};
