import {Contact, ContactField, getPermissionsAsync, requestPermissionsAsync} from 'expo-contacts';
import {language} from '#/platform/language';
import {showNativeSheet} from '#/platform/nativeSheet';
import type {AddressBookEntry} from './contacts';

const FIELDS = [
  ContactField.GIVEN_NAME,
  ContactField.MIDDLE_NAME,
  ContactField.FAMILY_NAME,
  ContactField.EMAILS,
  ContactField.PHONES,
] as const;

/** The iPhone's own words for phone numbers. `expo-contacts` returns their English names in every language. */
const SPANISH_LABELS = new Map([
  ['home', 'casa'],
  ['main', 'principal'],
  ['mobile', 'celular'],
  ['other', 'otro'],
  ['school', 'escuela'],
  ['work', 'trabajo'],
]);

const translateLabel = (label = ''): string =>
  (language === 'es' && SPANISH_LABELS.get(label)) || label;

export const picksOneByOne = false;

/** Returns true even if the user allows access to only some contacts. */
export const requestContactsPermission = async () => (await requestPermissionsAsync()).granted;

export async function readContacts(): Promise<AddressBookEntry[]> {
  const {granted} = await getPermissionsAsync();
  const contacts = granted ? await Contact.getAllDetails(FIELDS) : [];
  return contacts.map(({givenName, middleName, familyName, emails, phones}) => ({
    givenName: givenName ?? '',
    middleName: middleName ?? '',
    familyName: familyName ?? '',
    emailAddresses: emails,
    phoneNumbers: phones.map(phone => ({...phone, label: translateLabel(phone.label)})),
  }));
}

/** Returns true if the user has allowed access to only some contacts. */
export const canPickMore = async () => (await getPermissionsAsync()).accessPrivileges === 'limited';

export const pickMoreContacts = async () =>
  (await showNativeSheet(() => Contact.presentAccessPicker())).length > 0;

/** Does nothing, because the app keeps no copy of the contacts. */
export function forgetContacts() {}
