import {isEditedInside} from '#/components/fields/isEditedInside';
import type {AugmentedInput} from '#/components/products/billerInputs';
import {readPhoneNumber} from '#/localisation/phoneNumber';
import {normalizeText} from '#/localisation/typedText';

const DIGIT = '0';
const ANY = '*';

interface MaskedText {
  text: string;
  /** Whether only optional parts of the mask are missing, and nothing is too much. */
  isComplete: boolean;
}

/**
 * Formats what was typed like the biller does. With the mask "00 0000 0000", "551234" becomes "55
 * 1234". Characters that don't fit the mask are dropped. Those behind its end stay: without them it
 * would be another number.
 */
export function applyMask(typed: string, mask: string): MaskedText {
  const [required = '', optional = ''] = mask.split(/[[\]]/);
  const characters = [...normalizeText(typed).replace(/\s/g, '')];
  let text = '';
  // Only added once something follows it. Otherwise it couldn't be deleted.
  let separator = '';
  for (const [index, place] of [...required, ...optional].entries()) {
    if (place !== DIGIT && place !== ANY) {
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
  const fitting = mask.includes(ANY) ? /\w/ : /\d/;
  const surplus = characters.filter(character => fitting.test(character)).join('');
  return {text: text + surplus, isComplete: !surplus};
}

/** As the biller writes it. A phone number may have been written in any other way. */
export function formatNumber(typed: string, {mask, type}: AugmentedInput): MaskedText {
  if (type !== 'PHONE_NUMBER') {
    return applyMask(typed, mask);
  }
  const {display, national} = readPhoneNumber(typed);
  // The number of another country, or one that is half typed.
  if (!national && display.startsWith('+')) {
    return {text: display, isComplete: false};
  }
  const {text, isComplete} = applyMask(national ?? typed, mask);
  return {text, isComplete: isComplete && national !== undefined};
}

/** What a field shows for what was just typed into it. */
export const formatTyped = (typed: string, held: string, input: AugmentedInput): string =>
  isEditedInside(typed, held) ? typed : formatNumber(typed, input).text;
