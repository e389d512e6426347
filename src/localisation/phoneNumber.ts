import {AsYouType} from 'libphonenumber-js/min';
import {normalizeText} from './typedText';

/**
 * Until 2019, Mexican numbers were dialled with a 1 after the country code, or with 044, 045 or 01 before
 * the ten digits, and many address books still have them. A second country code comes from a number that
 * was pasted into a field that already contained one.
 */
const PREFIX = /^(?:(?:(?:\+|00)?52)+(?:1|0(?:4[45]|1))?|0(?:4[45]|1))(?=\d{10}$)/;

/**
 * Returns the digits after the last "+", without other characters such as "Cel.". If the user has typed
 * digits before the field's country code, moves the country code to the beginning.
 */
const extractNumber = (text: string) =>
  normalizeText(text)
    .replace(/[^\d+]/g, '')
    .replace(/^(\d+)\+52$/, '+52$1')
    .replace(/^.*(?=\+)/, '');

interface ReadPhoneNumber {
  /** With spaces between the groups of digits, and with the country code if that was typed. */
  display: string;
  /** "+525512345678", or its beginning while the user types. */
  number: string | null;
  isValid: boolean;
  /** The ten digits of a Mexican number. Missing for any other. */
  national: string | undefined;
}

/** Reads a phone number that was typed, pasted or taken from an address book. */
export function readPhoneNumber(text: string): ReadPhoneNumber {
  const formatter = new AsYouType('MX');
  const display = formatter.input(extractNumber(text).replace(PREFIX, '+52'));
  const phoneNumber = formatter.getNumber();
  const isValid = phoneNumber?.isValid() ?? false;
  return {
    display,
    number: phoneNumber?.number ?? null,
    isValid,
    national: isValid && phoneNumber?.country === 'MX' ? phoneNumber.nationalNumber : undefined,
  };
}

/** Adds spaces to a phone number. Returns any other text unchanged. */
export function formatPhoneNumber(text: string): string {
  const {display, isValid} = readPhoneNumber(text);
  return isValid ? display : text;
}
