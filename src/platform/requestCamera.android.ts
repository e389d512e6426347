import {PermissionsAndroid} from 'react-native';
import {promptInTurn} from '#/platform/promptInTurn';

const {CAMERA} = PermissionsAndroid.PERMISSIONS;

export const requestCamera = async (): Promise<boolean> =>
  (await PermissionsAndroid.check(CAMERA)) ||
  (await promptInTurn(CAMERA, () => PermissionsAndroid.request(CAMERA))) === 'granted';
