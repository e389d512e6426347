import type {AugmentedInput} from '#/components/products/billerInputs';

const DIGIT = '0';
const ANY = '*';

interface MaskedText {
  text: string;
  /** Whether nothing is missing but what the mask leaves open. */
  isComplete: boolean;
}

/**
 * Writes what was typed as a biller writes it: "551234" becomes "55 1234" by the mask
 * "00 0000 0000". What finds no place in the mask is left out.
 */
export function applyMask(typed: string, mask: string): MaskedText {
  const [required = '', optional = ''] = mask.split(/[[\]]/);
  const characters = [...typed.replace(/\s/g, '')];
  let text = '';
  // Is written once something follows it, or nobody could delete it.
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
