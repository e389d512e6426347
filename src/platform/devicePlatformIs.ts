import {Platform} from 'react-native';

/** Returns whether the app runs on the given platform, "android" or "ios". Use this instead of `Platform`. */
export function devicePlatformIs(name: string): boolean {
  return Platform.OS.toLowerCase() === name;
}
