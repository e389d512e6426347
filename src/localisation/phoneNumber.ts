import {AsYouType} from 'libphonenumber-js/min';
import {normalizeText} from './typedText';

/**
 * Until 2019 a Mexican mobile was called with a 1 behind the country code, or with 044, 045 or 01
 * before its ten digits. Address books are still full of such numbers. A field begins with the country
 * code, and many paste a number with its own behind it.
 */
const PREFIX = /^(?:(?:(?:\+|00)?52)+(?:1|0(?:4[45]|1))?|0(?:4[45]|1))(?=\d{10}$)/;

/**
 * The digits, behind the last "+" if there is one. "Cel." may stand before them. If the user has tapped
 * the left edge of a field, its country code stands behind them.
 */
const lastNumber = (text: string) =>
  normalizeText(text)
    .replace(/[^\d+]/g, '')
    .replace(/^(\d+)\+52$/, '+52$1')
    .replace(/^.*(?=\+)/, '');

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
  const display = formatter.input(lastNumber(text).replace(PREFIX, '+52'));
  const read = formatter.getNumber();
  const isValid = read?.isValid() ?? false;
  return {
    display,
    number: read?.number ?? null,
    isValid,
    national: isValid && read?.country === 'MX' ? read.nationalNumber : undefined,
  };
}

/** Grouped, as people write it. A text that is no phone number stays as it is. */
export function formatPhoneNumber(text: string): string {
  const {display, isValid} = readPhoneNumber(text);
  return isValid ? display : text;
}
