/**
 * Whether the app runs unchanged on a device that nobody has tampered with. Nothing can check that
 * yet, so the answer is always yes: it protects nothing.
 */
export const hasDeviceIntegrity = async (): Promise<boolean> => true;
