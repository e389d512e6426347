import type {LocalisedText} from '#/api/types/marketplace';
import {language} from '#/platform/language';

/** Returns the text in the app's language. */
export const readLocalisedText = (text: LocalisedText | null | undefined): string =>
  text?.[language] ?? '';
