import {
  allowScreenCaptureAsync,
  enableAppSwitcherProtectionAsync,
  preventScreenCaptureAsync,
} from 'expo-screen-capture';

const FULL_BLUR = 1;

let lastKey = 0;

export const hideInAppSwitcher = (): Promise<void> => enableAppSwitcherProtectionAsync(FULL_BLUR);

export function preventScreenshots() {
  const key = String(++lastKey);
  preventScreenCaptureAsync(key).catch(() => {});
  return () => {
    allowScreenCaptureAsync(key).catch(() => {});
  };
}
