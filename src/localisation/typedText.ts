import {isEditedInside} from '#/components/fields/isEditedInside';

/*
 * What people mean by what they type, paste, dictate or have filled in. Every field takes its cleaning
 * from here, also those for amounts (`money.ts`) and phone numbers (`phoneNumber.ts`). Nothing is cut
 * before it is clean, so such fields need no `maxLength`.
 */

/** Address books and web pages put these around numbers. Nobody sees them. */
const INVISIBLE = /[\u00ad\u061c\u200b-\u200f\u202a-\u202e\u2060-\u206f\ufeff]/g;

/** With common digits and spaces only, and without what nobody sees. */
export const normalizeText = (text: string): string =>
  text.normalize('NFKC').replace(INVISIBLE, '').trim();

/** An e-mail address, as far as it is typed. A mail program copies "Ana <ana@correo.mx>". */
export const readEmail = (text: string): string =>
  normalizeText(text)
    .replace(/^mailto:/i, '')
    .replace(/^.*<(.+)>$/s, '$1');

/**
 * The digits of a code, a bank account or a card. `held` is what the field held: whoever adds a digit
 * inside it is about to delete the wrong one, and would lose the last one too.
 */
export const readDigits = (text: string, longest?: number, held = ''): string =>
  normalizeText(text)
    .replace(/\D/g, '')
    .slice(0, isEditedInside(text, held) ? undefined : longest);

const withoutSigns = (text: string) => text.replace(/[^a-z\d]/gi, '');

/** The letters and digits of a code. "Code: " may stand before it. */
export const readCode = (text: string, longest?: number): string =>
  withoutSigns(normalizeText(text).replace(/^.*:/s, '')).slice(0, longest);

export const CURP_LENGTH = 18;
const WHOLE_CURP = /[A-Z]{4}\d{6}[A-Z\d]{8}/;

/** A CURP as the register writes it, as far as it is typed. `held` is what the field held. */
export function readCurp(text: string, held = ''): string {
  const code = readCode(text).toUpperCase();
  if (isEditedInside(text, held)) {
    return code;
  }
  const everything = withoutSigns(normalizeText(text)).toUpperCase();
  return WHOLE_CURP.exec(everything)?.[0] ?? code.slice(0, CURP_LENGTH);
}

/** Puts the slashes in, which a phone's keyboard for digits doesn't have: "2412" becomes "24/12". */
export const readDateDigits = (text: string): string =>
  normalizeText(text)
    .replace(/^(\d{4})\D(\d\d?)\D(\d\d?)$/, '$3/$2/$1')
    .replace(/\b\d(?=\D)/g, '0$&')
    .replace(/\D/g, '')
    .slice(0, 8)
    .replace(/^(\d\d)(\d)/, '$1/$2')
    .replace(/(\/\d\d)(\d)/, '$1/$2');

/** Phones type these by themselves. */
const TYPOGRAPHIC: [RegExp, string][] = [
  [/[\u2018\u2019\u201b\u2032]/g, "'"],
  [/[\u201c-\u201f\u2033]/g, '"'],
  [/[\u2010-\u2015]/g, '-'],
  [/\s+/g, ' '],
];

/** A name, or a line of an address, as it is written down. */
export const readWords = (text: string): string =>
  TYPOGRAPHIC.reduce(
    (read, [signs, plain]) => read.replace(signs, plain),
    text.normalize('NFC').replace(INVISIBLE, ''),
  ).trim();

const PICTURES = /[\ufe0f\u2190-\u2bff\u3030\u303d\u{1f000}-\u{1fbff}\u{e0020}-\u{e007f}]/gu;

/** Nobody has a picture in their name. */
export const removeEmoji = (text: string): string => text.replace(PICTURES, '');
