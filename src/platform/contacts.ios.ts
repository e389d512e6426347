import {Contact, ContactField, getPermissionsAsync, requestPermissionsAsync} from 'expo-contacts';
import type {AddressBookEntry, ContactsPermission} from './contacts';

const FIELDS = [
  ContactField.GIVEN_NAME,
  ContactField.MIDDLE_NAME,
  ContactField.FAMILY_NAME,
  ContactField.EMAILS,
  ContactField.PHONES,
] as const;

export const picksOneByOne = false;

/** Access to some of the contacts counts as granted. */
export async function requestContactsPermission(): Promise<ContactsPermission> {
  const {granted, canAskAgain} = await requestPermissionsAsync();
  if (granted) {
    return 'granted';
  }
  return canAskAgain ? 'denied' : 'blocked';
}

/** The address book of a phone, as far as the app may read it. */
export async function readContacts(): Promise<AddressBookEntry[]> {
  const {granted} = await getPermissionsAsync();
  const contacts = granted ? await Contact.getAllDetails(FIELDS) : [];
  return contacts.map(({givenName, middleName, familyName, emails, phones}) => ({
    givenName: givenName ?? '',
    middleName: middleName ?? '',
    familyName: familyName ?? '',
    emailAddresses: emails,
    phoneNumbers: phones,
  }));
}

/** The person may have allowed some of them only. */
export const canPickMore = async () => (await getPermissionsAsync()).accessPrivileges === 'limited';

export const pickMoreContacts = async () => (await Contact.presentAccessPicker()).length > 0;

/** The address book stays with the phone. */
export function forgetContacts() {}
