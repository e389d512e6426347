import {
  allowScreenCaptureAsync,
  enableAppSwitcherProtectionAsync,
  preventScreenCaptureAsync,
} from 'expo-screen-capture';
import {devicePlatformIs} from './devicePlatformIs';

const FULL_BLUR = 1;

let lastKey = 0;

/** On Android, the native module `AppSwitcher` does it by itself. */
export async function hideInAppSwitcher(): Promise<void> {
  if (devicePlatformIs('ios')) {
    await enableAppSwitcherProtectionAsync(FULL_BLUR);
  }
}

/** Screenshots are possible again once all callers have allowed them. */
export function preventScreenshots() {
  const key = String(++lastKey);
  preventScreenCaptureAsync(key).catch(() => {});
  return () => {
    allowScreenCaptureAsync(key).catch(() => {});
  };
}
