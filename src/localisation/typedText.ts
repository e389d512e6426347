import {isEditedInside} from '#/components/fields/isEditedInside';

/*
 * These functions clean texts that users type, paste, dictate or autofill. The text fields must not have a
 * `maxLength`, because it would cut off a pasted text before it is clean.
 */

/** Matches invisible characters, which numbers from address books and web pages often contain. */
const INVISIBLE = /[\u00ad\u061c\u200b-\u200f\u202a-\u202e\u2060-\u206f\ufeff]/g;

/** Replaces unusual characters, such as full-width digits, and removes invisible ones. */
export const normalizeText = (text: string): string =>
  text.normalize('NFKC').replace(INVISIBLE, '').trim();

/**
 * Returns the digits of a text, but at most `maxLength`. If the user has inserted a digit in the middle of
 * the `previous` text, returns all digits, because the user may delete a wrong one next.
 */
export const readDigits = (text: string, maxLength?: number, previous = ''): string =>
  normalizeText(text)
    .replace(/\D/g, '')
    .slice(0, isEditedInside(text, previous) ? undefined : maxLength);

/** Returns the letters and digits of a code such as "ABC-123". */
export const readCode = (text: string): string => normalizeText(text).replace(/[^a-z\d]/gi, '');

export const CURP_LENGTH = 18;

export const readCurp = (text: string): string => text.trim().toUpperCase();

/** Characters that phones insert automatically, such as curly quotes, each with its plain replacement. */
const PLAIN_REPLACEMENTS: [RegExp, string][] = [
  [/[\u2018\u2019\u201b\u2032]/g, "'"],
  [/[\u201c-\u201f\u2033]/g, '"'],
  [/[\u2010-\u2015]/g, '-'],
  [/\s+/g, ' '],
];

/** Cleans a name or a search. Replaces curly quotes, long dashes and repeated spaces with plain ones. */
export const readWords = (text: string): string =>
  PLAIN_REPLACEMENTS.reduce(
    (result, [pattern, plain]) => result.replace(pattern, plain),
    text.normalize('NFC').replace(INVISIBLE, ''),
  ).trim();
