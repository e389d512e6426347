import {isEditedInside} from '#/components/fields/isEditedInside';
import {readDigits} from '#/localisation/typedText';

const DIGITS = 16;

/**
 * Formats a card number in groups of four digits, such as "1234 5678 9". After an edit inside the number,
 * returns it unchanged, so that the cursor stays in place.
 */
export const groupCardNumber = (typed: string, previous: string): string =>
  isEditedInside(typed, previous)
    ? typed
    : readDigits(typed, DIGITS).replace(/(\d{4})(?=\d)/g, '$1 ');

export const isCardNumberComplete = (text: string): boolean => readDigits(text).length === DIGITS;
