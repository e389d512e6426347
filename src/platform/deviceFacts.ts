/** The facts about the device that the back end's risk models use. Unknown values are null. */
export interface DeviceFacts {
  carrier: string | null;
  /** The battery's charge in percent, or -1 if the phone doesn't report it. */
  batteryLevel: number | null;
  batteryCharging: boolean | null;
  isEmulator: boolean | null;
  /** Memory sizes and the disk capacity are in bytes. */
  maxMemory: number | null;
  totalMemory: number | null;
  totalDiskCapacity: number | null;
  currentPhoneNumber: string;
}

interface Battery {
  level: number;
  charging: boolean;
}

const BATTERY_WAIT_MS = 500;

/**
 * Returns the state of the battery. Returns undefined after half a second, because `getBattery` never
 * resolves in some browsers.
 */
async function readBattery(): Promise<Battery | undefined> {
  const {getBattery} = navigator as {getBattery?: () => Promise<Battery>};
  const giveUp = new Promise<undefined>(resolve => setTimeout(resolve, BATTERY_WAIT_MS));
  return Promise.race([getBattery?.call(navigator).catch(() => undefined), giveUp]);
}

export async function getDeviceFacts(): Promise<DeviceFacts> {
  const battery = await readBattery();
  return {
    carrier: null,
    batteryLevel: battery ? battery.level * 100 : null,
    batteryCharging: battery?.charging ?? null,
    isEmulator: null,
    maxMemory: null,
    totalMemory: null,
    totalDiskCapacity: null,
    currentPhoneNumber: '',
  };
}
