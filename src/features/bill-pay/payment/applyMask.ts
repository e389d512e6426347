import type {AugmentedInput} from '#/components/products/billerInputs';

const DIGIT = '0';
const ANY = '*';

interface MaskedText {
  text: string;
  /** Whether only optional parts of the mask are missing. */
  isComplete: boolean;
}

/**
 * Formats what was typed like the biller does. With the mask "00 0000 0000", "551234" becomes "55
 * 1234". Characters that don't fit the mask are dropped.
 */
export function applyMask(typed: string, mask: string): MaskedText {
  const [required = '', optional = ''] = mask.split(/[[\]]/);
  const characters = [...typed.replace(/\s/g, '')];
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
  return {text, isComplete: true};
}

const COUNTRY_CODE = /^\s*\+52/;

/** The number as the biller writes it. A phone number may come with the country's code. */
export const formatNumber = (typed: string, {mask, type}: AugmentedInput): MaskedText =>
  applyMask(type === 'PHONE_NUMBER' ? typed.replace(COUNTRY_CODE, '') : typed, mask);
