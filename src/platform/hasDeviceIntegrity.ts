/**
 * Whether neither the app nor the device has been tampered with. There is no check for this yet, so it is
 * always true and protects nothing.
 */
export const hasDeviceIntegrity = async (): Promise<boolean> => true;
