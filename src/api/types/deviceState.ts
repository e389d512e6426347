export interface DeviceLocation {
  longitude: number;
  latitude: number;
  altitude: number | null;
}

/** Data about the device for the back end's risk models. Unknown values are null. */
export interface DeviceStateReport {
  state: {
    apps: string;
    carrier: string | null;
    location: DeviceLocation | null;
    appBundleVersion: string | null;
    batteryLevel: number | null;
    batteryCharging: boolean | null;
    isEmulator: boolean | null;
    maxMemory: number | null;
    currentPhoneNumber: string;
    totalDiskCapacity: number | null;
    totalMemory: number | null;
    screenWidth: number;
    screenHeight: number;
    areNotificationsEnabled?: boolean | null;
  };
}
