import {Camera} from 'expo-camera';

/** Returns whether the app may use the phone's camera, after prompting the user if necessary. */
export const requestCamera = async (): Promise<boolean> =>
  (await Camera.requestCameraPermissionsAsync()).granted;
