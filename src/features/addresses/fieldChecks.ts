import type {AddressMX} from '#/api/types/address';
import {translate} from '#/localisation/i18n';

/** Symbols, typographic signs and emoji, which no address needs. */
const INVALID_CHARACTER = /[!?*$%^()[\]{}\\|><~©®\u2000-\u3300\u{1F000}-\u{1FBFF}]/u;

export const isEmpty = (text?: string | null): boolean => !text?.trim();

/** Whether all text fields of an address are empty. */
export const isBlank = (address: AddressMX | null): boolean =>
  Object.values(address ?? {}).every(value => typeof value !== 'string' || isEmpty(value));

export const hasInvalidCharacters = (text?: string | null): boolean =>
  INVALID_CHARACTER.test(text ?? '');

/** Returns the error message for the text of a required field, or null if the text is valid. */
export function getFieldError(text?: string | null): string | null {
  if (hasInvalidCharacters(text)) {
    return translate('address_invalid_characters');
  }
  return isEmpty(text) ? translate('ui_field_missing') : null;
}
