import {Contact, ContactField, getPermissionsAsync} from 'expo-contacts';
import type {AddressBookEntry} from './contacts';

const FIELDS = [
  ContactField.GIVEN_NAME,
  ContactField.MIDDLE_NAME,
  ContactField.FAMILY_NAME,
  ContactField.EMAILS,
  ContactField.PHONES,
] as const;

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

/** The address book stays with the phone. */
export function forgetContacts() {}
