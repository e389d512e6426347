import type {DeviceContact, ReferralContactRecord} from '#/api/types/referrals';
import {readPhoneNumber} from '#/localisation/phoneNumber';
import type {AddressBookEntry} from '#/platform/contacts';

/** The name of an alarm service that adds many phone numbers to address books. */
const ALARM_SERVICE = 'PagerDuty';

/** Returns the digits of a phone number, for comparing numbers in different formats. */
export const clearnPhoneNumber = (number = ''): string => number.replace(/\D/g, '');

/** Returns the digits of a phone number with its country code, even if the number is written without one. */
export const getFullDigits = (number?: string | null): string =>
  clearnPhoneNumber(readPhoneNumber(number ?? '').number ?? number ?? '');

const getContactFullName = ({givenName, familyName}: DeviceContact): string =>
  `${givenName} ${familyName}`;

const isPerson = ({givenName, middleName, familyName}: AddressBookEntry) =>
  !`${givenName} ${middleName} ${familyName}`.includes(ALARM_SERVICE);

/**
 * Returns one contact for each phone number in the address book, sorted by name. If two contacts have the
 * same number, only the first one is returned.
 */
export function handleContacts(addressBook: AddressBookEntry[]): DeviceContact[] {
  const seenDigits = new Set(['']);
  const isNew = ({phoneNumber}: DeviceContact) => {
    const digits = clearnPhoneNumber(phoneNumber.number);
    return !seenDigits.has(digits) && Boolean(seenDigits.add(digits));
  };
  // A collator is much faster than `localeCompare`, which matters with thousands of names.
  const {compare} = new Intl.Collator();
  return addressBook
    .filter(isPerson)
    .flatMap(({emailAddresses, givenName, familyName, phoneNumbers}) =>
      phoneNumbers.map(phoneNumber => ({emailAddresses, phoneNumber, givenName, familyName})),
    )
    .filter(isNew)
    .sort((one, other) => compare(getContactFullName(one), getContactFullName(other)));
}

/**
 * Converts a contact to the record that is shown until the back end has processed the contact. Until then,
 * every contact can be invited.
 */
export function toRawContact(contact: DeviceContact): ReferralContactRecord {
  const {number = '', label = ''} = contact.phoneNumber;
  const name = getContactFullName(contact);
  return {
    phoneNumber: number,
    // If the contact has no name, the label is shown instead.
    title: name.trim() && name,
    label,
    phoneNumberLabel: label,
    canSendReminder: false,
    isEligible: true,
    wasReferred: false,
  };
}
