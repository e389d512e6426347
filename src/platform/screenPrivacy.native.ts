import {
  allowScreenCaptureAsync,
  enableAppSwitcherProtectionAsync,
  preventScreenCaptureAsync,
} from 'expo-screen-capture';
import {devicePlatformIs} from './devicePlatformIs';

const FULL_BLUR = 1;

let lastKey = 0;

/** Does nothing on Android, where the native module `AppSwitcher` hides the app. */
export async function hideInAppSwitcher(): Promise<void> {
  if (devicePlatformIs('ios')) {
    await enableAppSwitcherProtectionAsync(FULL_BLUR);
  }
}

/**
 * Blocks screenshots until the returned function is called. If several callers block them, they stay blocked
 * until each caller has called its function.
 */
export function preventScreenshots() {
  const key = String(++lastKey);
  preventScreenCaptureAsync(key).catch(() => {});
  return () => {
    allowScreenCaptureAsync(key).catch(() => {});
  };
}
