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
 * If several callers block screenshots, these stay blocked until all callers have called their returned
 * function.
 */
export function preventScreenshots() {
  const key = String(++lastKey);
  preventScreenCaptureAsync(key).catch(() => {});
  return () => {
    allowScreenCaptureAsync(key).catch(() => {});
  };
}
