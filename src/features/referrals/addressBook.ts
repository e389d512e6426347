import type {DeviceContact, ReferralContactRecord} from '#/api/types/referrals';
import type {AddressBookEntry} from '#/platform/contacts';

/** An alarm service, which puts itself into address books under many numbers. */
const ALARM_SERVICE = 'PagerDuty';

/** The digits of a number, for comparing numbers that are written differently. */
export const clearnPhoneNumber = (number = ''): string => number.replace(/\D/g, '');

const LOCAL_LENGTH = 10;

/** The same for a number with and without its country code, which address books often omit. */
export const getLocalDigits = (number?: string | null): string =>
  clearnPhoneNumber(number ?? '').slice(-LOCAL_LENGTH);

const getContactFullName = ({givenName, familyName}: DeviceContact): string =>
  `${givenName} ${familyName}`;

const isPerson = ({givenName, middleName, familyName}: AddressBookEntry) =>
  !`${givenName} ${middleName} ${familyName}`.includes(ALARM_SERVICE);

/**
 * Returns one contact for each number in the address book, sorted by name. If a number appears
 * twice, the first contact gets it.
 */
export function handleContacts(addressBook: AddressBookEntry[]): DeviceContact[] {
  const knownDigits = new Set(['']);
  const isNew = ({phoneNumber}: DeviceContact) => {
    const digits = clearnPhoneNumber(phoneNumber.number);
    return !knownDigits.has(digits) && Boolean(knownDigits.add(digits));
  };
  // Far quicker than `localeCompare`, which counts with thousands of names.
  const {compare} = new Intl.Collator();
  return addressBook
    .filter(isPerson)
    .flatMap(({emailAddresses, givenName, familyName, phoneNumbers}) =>
      phoneNumbers.map(phoneNumber => ({emailAddresses, phoneNumber, givenName, familyName})),
    )
    .filter(isNew)
    .sort((one, other) => compare(getContactFullName(one), getContactFullName(other)));
}

/** The contact as shown until the back end has answered. Until then, everyone can be invited. */
export function toRawContact(contact: DeviceContact): ReferralContactRecord {
  const {number = '', label = ''} = contact.phoneNumber;
  const name = getContactFullName(contact);
  return {
    phoneNumber: number,
    // Without a name, the label is shown instead.
    title: name.trim() && name,
    label,
    phoneNumberLabel: label,
    canSendReminder: false,
    isEligible: true,
    wasReferred: false,
  };
}
