import {isEditedInside} from '#/components/fields/isEditedInside';
import type {AugmentedInput} from '#/components/products/billerInputs';
import {readPhoneNumber} from '#/localisation/phoneNumber';
import {normalizeText} from '#/localisation/typedText';

const DIGIT = '0';
const ANY_CHARACTER = '*';

interface MaskedText {
  text: string;
  /** Whether the text fits the mask. The mask's optional part may be missing. */
  isComplete: boolean;
}

/**
 * Formats a typed text like the biller does. With the mask "00 0000 0000", "551234" becomes "55 1234".
 * Characters that don't fit the mask are dropped. Characters beyond its end are kept, so that a number that
 * is too long doesn't look valid.
 */
export function applyMask(typed: string, mask: string): MaskedText {
  const [required = '', optional = ''] = mask.split(/[[\]]/);
  const characters = [...normalizeText(typed).replace(/\s/g, '')];
  let text = '';
  // A separator is only added before the next character. At the end of the text, the user couldn't delete it.
  let separator = '';
  for (const [index, place] of [...required, ...optional].entries()) {
    if (place !== DIGIT && place !== ANY_CHARACTER) {
      separator += place;
      if (characters[0] === place) {
        characters.shift();
      }
      continue;
    }
    while (place === DIGIT && characters[0] && !/\d/.test(characters[0])) {
      characters.shift();
    }
    const character = characters.shift();
    if (!character) {
      return {text, isComplete: index >= required.length};
    }
    text += separator + character;
    separator = '';
  }
  const fitting = mask.includes(ANY_CHARACTER) ? /\w/ : /\d/;
  const surplus = characters.filter(character => fitting.test(character)).join('');
  return {text: text + surplus, isComplete: !surplus};
}

/** Formats a number like the biller does. Phone numbers may have been typed in any format. */
export function formatNumber(typed: string, {mask, type}: AugmentedInput): MaskedText {
  if (type !== 'PHONE_NUMBER') {
    return applyMask(typed, mask);
  }
  const {display, national} = readPhoneNumber(typed);
  // The number is foreign or incomplete, so it doesn't fit the mask.
  if (!national && display.startsWith('+')) {
    return {text: display, isComplete: false};
  }
  const {text, isComplete} = applyMask(national ?? typed, mask);
  return {text, isComplete: isComplete && national !== undefined};
}

/**
 * Formats the text of a field while the user types. After an edit inside the text, returns it unchanged, so
 * that the cursor doesn't jump to the end.
 */
export const formatTyped = (typed: string, current: string, input: AugmentedInput): string =>
  isEditedInside(typed, current) ? typed : formatNumber(typed, input).text;
