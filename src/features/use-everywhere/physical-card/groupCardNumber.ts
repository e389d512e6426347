import {isEditedInside} from '#/components/fields/isEditedInside';
import {readDigits} from '#/localisation/typedText';

const DIGITS = 16;

/** "1234 5678 9" for whatever was typed: its digits, in groups of four. */
export const groupCardNumber = (typed: string, held: string): string =>
  isEditedInside(typed, held) ? typed : readDigits(typed, DIGITS).replace(/(\d{4})(?=\d)/g, '$1 ');

export const isCardNumberComplete = (text: string): boolean => readDigits(text).length === DIGITS;
