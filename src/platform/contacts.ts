/** One contact from the address book. Unknown values are empty. */
export interface AddressBookEntry {
  givenName: string;
  middleName: string;
  familyName: string;
  emailAddresses: object[];
  phoneNumbers: {number?: string; label?: string}[];
}

/** "blocked" when only the system's settings can give it. */
export type ContactsPermission = 'granted' | 'denied' | 'blocked';

interface ContactPicker {
  select(
    properties: string[],
    options: {multiple: boolean},
  ): Promise<{name?: string[]; email?: string[]; tel?: string[]}[]>;
}

/** Browsers on Android phones let people pick contacts. Others have none. */
const picker = (navigator as {contacts?: ContactPicker}).contacts;
let picked: AddressBookEntry[] = [];

/** Whether each request is for a single contact, which the user picks. */
export const picksOneByOne: boolean = false;

/** Asks whether the app may read the contacts. In a browser, the user picks some. */
export async function requestContactsPermission(): Promise<ContactsPermission> {
  if (!picker) {
    return 'granted';
  }
  const contacts = await picker.select(['name', 'email', 'tel'], {multiple: true});
  picked = contacts.map(({name = [], email = [], tel = []}) => ({
    givenName: name[0] ?? '',
    middleName: '',
    familyName: '',
    emailAddresses: email.map(address => ({address})),
    phoneNumbers: tel.map(number => ({number})),
  }));
  return picked.length > 0 ? 'granted' : 'denied';
}

/** All contacts that the app may read, without photos. Undefined in browsers without any. */
export async function readContacts(): Promise<AddressBookEntry[] | undefined> {
  return picker && picked;
}

/** Whether the person may add to the contacts that the app can read. */
export async function canPickMore(): Promise<boolean> {
  return false;
}

/** Returns whether they have added any. */
export async function pickMoreContacts(): Promise<boolean> {
  return false;
}

/** The next user of the browser has to pick their own. */
export function forgetContacts() {
  picked = [];
}
