import {Platform} from 'react-native';

/** The one test for the platform on which the app runs: "android" or "ios". */
export function devicePlatformIs(name: string): boolean {
  return Platform.OS.toLowerCase() === name;
}
