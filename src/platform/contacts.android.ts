import {PermissionsAndroid} from 'react-native';
import type {ContactsPermission, PermissionExplanation} from './contacts';

export {forgetContacts, readContacts} from '#/platform/readContacts';

export async function requestContactsPermission(
  explanation: PermissionExplanation,
): Promise<ContactsPermission> {
  const {READ_CONTACTS} = PermissionsAndroid.PERMISSIONS;
  const answer = await PermissionsAndroid.request(READ_CONTACTS, explanation);
  return answer === 'never_ask_again' ? 'blocked' : answer;
}
