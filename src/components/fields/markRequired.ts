import {type TranslationKey, translate} from '#/localisation/i18n';

const ASTERISK = '\uFE61';

/** Returns the label of a required field, which ends with an asterisk. */
export const markRequired = (label: TranslationKey): string => `${translate(label)}${ASTERISK}`;

/** Removes the asterisk from a field's label, to use it as a title. */
export const removeAsterisk = (label: string): string => label.replace(ASTERISK, '');
