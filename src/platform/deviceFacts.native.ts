import DeviceInfo from 'react-native-device-info';
import type {DeviceFacts} from './deviceFacts';

const orNull = <Fact>(fact: Promise<Fact>): Promise<Fact | null> => fact.catch(() => null);

export async function getDeviceFacts(): Promise<DeviceFacts> {
  const [carrier, power, isEmulator, maxMemory, totalMemory, totalDiskCapacity] = await Promise.all(
    [
      orNull(DeviceInfo.getCarrier()),
      orNull(DeviceInfo.getPowerState()),
      orNull(DeviceInfo.isEmulator()),
      orNull(DeviceInfo.getMaxMemory()),
      orNull(DeviceInfo.getTotalMemory()),
      orNull(DeviceInfo.getTotalDiskCapacity()),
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
    // The system only reveals it with a permission that the app doesn't ask for.
    currentPhoneNumber: null,
  };
}
