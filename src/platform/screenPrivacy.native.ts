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

/** Screenshots stay blocked until each caller has called the function that was returned to it. */
export function preventScreenshots() {
  const key = String(++lastKey);
  preventScreenCaptureAsync(key).catch(() => {});
  return () => {
    allowScreenCaptureAsync(key).catch(() => {});
  };
}
