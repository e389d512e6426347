import {deviceInformation} from '#/platform/deviceInformation';

/** What every request says of the device and the app. Read once; a change needs a new start. */
class DeviceHeaders {
  private readonly versionVariation = deviceInformation.getNativeBuildVersion();
  private deviceHeaders?: Record<string, string>;

  getTimeZone = () => deviceInformation.getCalendars()[0]?.timeZone ?? undefined;

  getAcceptLanguage = () => deviceInformation.getLocales()[0]?.languageCode || 'es';

  getNativeBuildVersion = () => this.versionVariation;

  getDeviceHeaders(): Record<string, string> {
    if (!this.deviceHeaders) {
      const id = deviceInformation.getDeviceId();
      const timeZone = this.getTimeZone();
      this.deviceHeaders = {
        'Accept-Language': this.getAcceptLanguage(),
        'x-device-id': id,
        'x-device-os-id': id,
        'x-device-platform': deviceInformation.getSystemName(),
        'x-device-manufacturer': deviceInformation.getManufacturer(),
        'x-device-model': deviceInformation.getModel(),
        'x-app-version-code': deviceInformation.getBuildNumber(),
        'x-app-version': deviceInformation.getVersion(),
        'x-app-version-code-variation': this.versionVariation,
        ...(timeZone && {'x-device-timezone': timeZone}),
        'x-device-os-version': deviceInformation.getSystemVersion(),
      };
    }
    return this.deviceHeaders;
  }

  getHeaders(): Record<string, string> {
    return {Accept: 'application/json', ...this.getDeviceHeaders()};
  }
}

let instance: DeviceHeaders | undefined;

export const HeadersSingleton = {
  get(): DeviceHeaders {
    instance ??= new DeviceHeaders();
    return instance;
  },
};
