/**
 * Meant to check that neither the app nor the device has been tampered with. There is no such check
 * yet, so this is always true and protects nothing.
 */
export const hasDeviceIntegrity = async (): Promise<boolean> => true;
