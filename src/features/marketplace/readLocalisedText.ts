import type {LocalisedText} from '#/api/types/marketplace';
import {language} from '#/platform/language';

export const readLocalisedText = (text: LocalisedText | null | undefined): string =>
  text?.[language] ?? '';
