import {getCalendars, getLocales} from 'expo-localization';
import DeviceInfo from 'react-native-device-info';

export const deviceInformation = {
  getDeviceId: () => DeviceInfo.getUniqueIdSync(),
  getLocales,
  getCalendars,
  getSystemName: () => DeviceInfo.getSystemName(),
  getSystemVersion: () => DeviceInfo.getSystemVersion(),
  getManufacturer: () => DeviceInfo.getManufacturerSync(),
  getModel: () => DeviceInfo.getModel(),
  getVersion: () => DeviceInfo.getVersion(),
  getBuildNumber: () => DeviceInfo.getBuildNumber(),
  getNativeBuildVersion: () => DeviceInfo.getBuildNumber(),
  getApplicationName: () => DeviceInfo.getApplicationName(),
  getApplicationId: () => DeviceInfo.getBundleId(),
  getInstallReferrer: () => DeviceInfo.getInstallReferrerSync(),
};
