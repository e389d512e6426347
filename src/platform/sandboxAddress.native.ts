import {Platform} from 'react-native';

/** The machine on which the emulator runs goes by another name on Android. */
export const sandboxAddress = `http://${Platform.OS === 'android' ? '10.0.2.2' : 'localhost'}:8080/api/`;
