import {Platform} from 'react-native';

/** Whether the app runs on "android" or "ios". Other modules use this instead of `Platform`. */
export function devicePlatformIs(name: string): boolean {
  return Platform.OS.toLowerCase() === name;
}
