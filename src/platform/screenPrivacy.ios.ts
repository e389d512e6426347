import {allowScreenCaptureAsync, preventScreenCaptureAsync} from 'expo-screen-capture';

let lastKey = 0;

export function preventScreenshots() {
  const key = String(++lastKey);
  preventScreenCaptureAsync(key).catch(() => {});
  return () => {
    allowScreenCaptureAsync(key).catch(() => {});
  };
}
