import {AsYouType} from 'libphonenumber-js/min';

/**
 * Until 2019 a Mexican mobile was called with a 1 behind the country code, or with 044, 045 or 01
 * before its ten digits. Address books are still full of such numbers.
 */
const OLD_PREFIX = /^(?:(?:\+|00)?\s*52\s*1|0\s*(?:4\s*[45]|1))(?=(?:\D*\d){10}\D*$)/;

/** What stands in a field already is typed again when a whole number is pasted behind it. */
const lastNumber = (text: string) => text.slice(Math.max(text.lastIndexOf('+'), 0));

interface ReadPhoneNumber {
  /** Grouped as people write it, with the country code if that was typed. */
  display: string;
  /** "+525512345678", as far as it was typed. */
  number: string | null;
  isValid: boolean;
  /** The ten digits of a Mexican number. Missing for any other. */
  national: string | undefined;
}

/** Reads a phone number that was typed, pasted or taken from an address book. */
export function readPhoneNumber(text: string): ReadPhoneNumber {
  const formatter = new AsYouType('MX');
  const display = formatter.input(lastNumber(text.trimStart()).replace(OLD_PREFIX, '+52 '));
  const read = formatter.getNumber();
  const isValid = read?.isValid() ?? false;
  return {
    display,
    number: read?.number ?? null,
    isValid,
    national: isValid && read?.country === 'MX' ? read.nationalNumber : undefined,
  };
}
