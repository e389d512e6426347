/** What the back end's risk models want to know of the device. What it doesn't tell is null. */
export interface DeviceFacts {
  carrier: string | null;
  /** In percent; -1 for a phone that gives none. */
  batteryLevel: number | null;
  batteryCharging: boolean | null;
  isEmulator: boolean | null;
  /** In bytes, as the next two. */
  maxMemory: number | null;
  totalMemory: number | null;
  totalDiskCapacity: number | null;
  currentPhoneNumber: string | null;
}

interface BatteryNavigator {
  getBattery?: () => Promise<{level: number; charging: boolean}>;
}

export async function getDeviceFacts(): Promise<DeviceFacts> {
  const battery = await (navigator as BatteryNavigator).getBattery?.().catch(() => undefined);
  return {
    carrier: null,
    batteryLevel: battery ? battery.level * 100 : null,
    batteryCharging: battery?.charging ?? null,
    isEmulator: null,
    maxMemory: null,
    totalMemory: null,
    totalDiskCapacity: null,
    currentPhoneNumber: null,
  };
}
