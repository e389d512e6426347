import {requestPermissionsAsync} from 'expo-contacts';
import type {ContactsPermission} from './contacts';

export {forgetContacts, readContacts} from '#/platform/readContacts';

/** Access to some of the contacts counts as granted. */
export async function requestContactsPermission(): Promise<ContactsPermission> {
  const {granted, canAskAgain} = await requestPermissionsAsync();
  if (granted) {
    return 'granted';
  }
  return canAskAgain ? 'denied' : 'blocked';
}
