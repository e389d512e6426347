import {getForegroundPermissionsAsync} from 'expo-location';

export const isLocationAllowed = async (): Promise<boolean> =>
  (await getForegroundPermissionsAsync()).granted;
