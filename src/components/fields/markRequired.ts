import {type TranslationKey, translate} from '#/localisation/i18n';

/** Returns the label of a required field, which ends with an asterisk. */
export const markRequired = (label: TranslationKey): string => `${translate(label)}\uFE61`;
