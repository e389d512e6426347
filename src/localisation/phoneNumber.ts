import {AsYouType} from 'libphonenumber-js/min';
import {normalizeText} from './typedText';

/**
 * Matches everything before the ten digits of a Mexican number. Until 2019, this could include 1, 044, 045 or
 * 01, and many address books still contain these prefixes. The country code is repeated if the user pastes a
 * whole number into a field that already contains the code.
 */
const DIALLING_PREFIX = /^(?:(?:(?:\+|00)?52)+(?:1|0(?:4[45]|1))?|0(?:4[45]|1))(?=\d{10}$)/;

/**
 * Removes texts such as "Cel.", and everything before the last "+". If the user has typed a number before the
 * field's country code, moves the country code to the beginning.
 */
const extractNumber = (text: string) =>
  normalizeText(text)
    .replace(/[^\d+]/g, '')
    .replace(/^(\+\d+)\+52$/, '$1')
    .replace(/^(\d+)\+52$/, '+52$1')
    .replace(/^.*(?=\+)/, '');

interface PhoneNumberDetails {
  /** The number with spaces, such as "55 1234 5678" or "+52 55 1234 5678". */
  display: string;
  /** The number with its country code, such as "+525512345678". Incomplete while the user types. */
  number: string | null;
  isValid: boolean;
  /** The ten digits of a Mexican number. Undefined for foreign and invalid numbers. */
  national: string | undefined;
}

/** Reads a phone number that was typed, pasted or taken from an address book. */
export function readPhoneNumber(text: string): PhoneNumberDetails {
  const formatter = new AsYouType('MX');
  const display = formatter.input(extractNumber(text).replace(DIALLING_PREFIX, '+52'));
  const phoneNumber = formatter.getNumber();
  const isValid = phoneNumber?.isValid() ?? false;
  return {
    display,
    number: phoneNumber?.number ?? null,
    isValid,
    national: isValid && phoneNumber?.country === 'MX' ? phoneNumber.nationalNumber : undefined,
  };
}
