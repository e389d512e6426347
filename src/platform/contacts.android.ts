import {requireNativeModule} from 'expo';
import type {AddressBookEntry} from './contacts';

interface ContactPicker {
  /** Resolves with null if the user goes back without picking a contact. */
  pick(): Promise<{name: string | null; number: string | null; label: string} | null>;
}

let picked: AddressBookEntry[] = [];

export const picksOneByOne = true;

/**
 * Lets the user pick a single contact, because Google's app store doesn't let loan apps read all contacts.
 */
export async function requestContactsPermission(): Promise<boolean> {
  const contact = await requireNativeModule<ContactPicker>('ContactPicker').pick();
  if (!contact) {
    return false;
  }
  const {name, number, label} = contact;
  picked.push({
    givenName: name ?? '',
    middleName: '',
    familyName: '',
    emailAddresses: [],
    phoneNumbers: [{number: number ?? '', label}],
  });
  return true;
}

export async function readContacts(): Promise<AddressBookEntry[]> {
  return picked;
}

export const canPickMore = async () => true;

export const pickMoreContacts = requestContactsPermission;

export function forgetContacts() {
  picked = [];
}
