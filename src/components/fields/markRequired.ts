import {type TranslationKey, translate} from '#/localisation/i18n';

/** The label of a field that can't stay empty. */
export const markRequired = (label: TranslationKey): string => `${translate(label)}\uFE61`;
