import {isEditedInside} from '#/components/fields/isEditedInside';

/*
 * Cleans what users type, paste, dictate or autofill. All fields use these functions, also those for
 * amounts (`money.ts`) and phone numbers (`phoneNumber.ts`). Such fields must not have a `maxLength`,
 * because it would cut off a text before it is clean.
 */

/** Invisible characters, which address books and web pages add to numbers. */
const INVISIBLE = /[\u00ad\u061c\u200b-\u200f\u202a-\u202e\u2060-\u206f\ufeff]/g;

/** Replaces unusual forms of digits, letters and spaces, and removes invisible characters. */
export const normalizeText = (text: string): string =>
  text.normalize('NFKC').replace(INVISIBLE, '').trim();

/** Returns the e-mail address in a text such as "Ana <ana@correo.mx>", which mail programs copy. */
export const readEmail = (text: string): string =>
  normalizeText(text)
    .replace(/^mailto:/i, '')
    .replace(/^.*<(.+)>$/s, '$1');

/**
 * Returns the digits of a code, a bank account or a card. If the user inserts a digit into the `previous`
 * text of the field, keeps all digits: they may be about to delete a wrong one, and mustn't lose the last.
 */
export const readDigits = (text: string, maxLength?: number, previous = ''): string =>
  normalizeText(text)
    .replace(/\D/g, '')
    .slice(0, isEditedInside(text, previous) ? undefined : maxLength);

const removePunctuation = (text: string) => text.replace(/[^a-z\d]/gi, '');

/** Returns the letters and digits of a code, without a label such as "Code: ". */
export const readCode = (text: string, maxLength?: number): string =>
  removePunctuation(normalizeText(text).replace(/^.*:/s, '')).slice(0, maxLength);

export const CURP_LENGTH = 18;
const WHOLE_CURP = /[A-Z]{4}\d{6}[A-Z\d]{8}/;

/** Returns a CURP in upper case, or its beginning while the user types. */
export function readCurp(text: string, previous = ''): string {
  const code = readCode(text).toUpperCase();
  if (isEditedInside(text, previous)) {
    return code;
  }
  const everything = removePunctuation(normalizeText(text)).toUpperCase();
  return WHOLE_CURP.exec(everything)?.[0] ?? code.slice(0, CURP_LENGTH);
}

/** Adds the slashes to a date, because the number keyboard has none: "2412" becomes "24/12". */
export const readDateDigits = (text: string): string =>
  normalizeText(text)
    .replace(/^(\d{4})\D(\d\d?)\D(\d\d?)$/, '$3/$2/$1')
    .replace(/\b\d(?=\D)/g, '0$&')
    .replace(/\D/g, '')
    .slice(0, 8)
    .replace(/^(\d\d)(\d)/, '$1/$2')
    .replace(/(\/\d\d)(\d)/, '$1/$2');

/** Characters that phones insert automatically, and their plain forms. */
const TYPOGRAPHIC: [RegExp, string][] = [
  [/[\u2018\u2019\u201b\u2032]/g, "'"],
  [/[\u201c-\u201f\u2033]/g, '"'],
  [/[\u2010-\u2015]/g, '-'],
  [/\s+/g, ' '],
];

/** Cleans a name or a line of an address: plain quotes and dashes, single spaces. */
export const readWords = (text: string): string =>
  TYPOGRAPHIC.reduce(
    (result, [pattern, plain]) => result.replace(pattern, plain),
    text.normalize('NFC').replace(INVISIBLE, ''),
  ).trim();

const EMOJI = /[\ufe0f\u2190-\u2bff\u3030\u303d\u{1f000}-\u{1fbff}\u{e0020}-\u{e007f}]/gu;

export const removeEmoji = (text: string): string => text.replace(EMOJI, '');
