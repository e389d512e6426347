/** One contact from the address book. Unknown values are empty. */
export interface AddressBookEntry {
  givenName: string;
  middleName: string;
  familyName: string;
  emailAddresses: object[];
  phoneNumbers: {number?: string; label?: string}[];
}

interface ContactPicker {
  select(
    properties: string[],
    options: {multiple: boolean},
  ): Promise<{name?: string[]; email?: string[]; tel?: string[]}[]>;
}

/** The contact picker of the browser. Only browsers on Android phones have one. */
const picker = (navigator as {contacts?: ContactPicker}).contacts;
let picked: AddressBookEntry[] = [];

/** True if the user picks single contacts instead of allowing access to all of them. */
export const picksOneByOne: boolean = false;

/**
 * Requests permission to read the contacts, and returns whether the app may read any. In a browser, the user
 * picks the contacts instead.
 */
export async function requestContactsPermission(): Promise<boolean> {
  if (!picker) {
    return true;
  }
  const contacts = await picker.select(['name', 'email', 'tel'], {multiple: true});
  picked = contacts.map(({name = [], email = [], tel = []}) => ({
    givenName: name[0] ?? '',
    middleName: '',
    familyName: '',
    emailAddresses: email.map(address => ({address})),
    phoneNumbers: tel.map(number => ({number})),
  }));
  return picked.length > 0;
}

/** Returns the contacts that the app may read, or undefined in browsers without a contact picker. */
export async function readContacts(): Promise<AddressBookEntry[] | undefined> {
  return picker && picked;
}

/** Returns whether the user can give the app access to more contacts. */
export async function canPickMore(): Promise<boolean> {
  return false;
}

/** Lets the user give the app access to more contacts. Returns whether the user has added any. */
export async function pickMoreContacts(): Promise<boolean> {
  return false;
}

/** Forgets the picked contacts, so that the next user of this browser doesn't see them. */
export function forgetContacts() {
  picked = [];
}
