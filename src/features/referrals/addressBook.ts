import type {DeviceContact, ReferralContactRecord} from '#/api/types/referrals';
import {readPhoneNumber} from '#/localisation/phoneNumber';
import type {AddressBookEntry} from '#/platform/contacts';

/** An alarm service, which puts itself into address books under many numbers. */
const ALARM_SERVICE = 'PagerDuty';

/** The digits of a number, for comparing numbers that are written differently. */
export const clearnPhoneNumber = (number = ''): string => number.replace(/\D/g, '');

/**
 * The digits of a number with its country code, in whatever way it is written. Address books often
 * omit the code.
 */
export const getFullDigits = (number?: string | null): string =>
  clearnPhoneNumber(readPhoneNumber(number ?? '').number ?? number ?? '');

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
