import DeviceInfo from 'react-native-device-info';
import type {DeviceFacts} from './deviceFacts';

const resultOrNull = <Fact>(fact: Promise<Fact>): Promise<Fact | null> => fact.catch(() => null);

export async function getDeviceFacts(): Promise<DeviceFacts> {
  const [carrier, power, isEmulator, maxMemory, totalMemory, totalDiskCapacity] = await Promise.all(
    [
      resultOrNull(DeviceInfo.getCarrier()),
      resultOrNull(DeviceInfo.getPowerState()),
      resultOrNull(DeviceInfo.isEmulator()),
      resultOrNull(DeviceInfo.getMaxMemory()),
      resultOrNull(DeviceInfo.getTotalMemory()),
      resultOrNull(DeviceInfo.getTotalDiskCapacity()),
    ],
  );
  const level = power?.batteryLevel ?? -1;
  return {
    carrier,
    batteryLevel: level < 0 ? -1 : level * 100,
    batteryCharging: power?.batteryState === 'charging',
    isEmulator,
    maxMemory,
    totalMemory,
    totalDiskCapacity,
    // Reading the phone number needs a permission that the app doesn't request. The back end expects a text.
    currentPhoneNumber: '',
  };
}
