import type {LocalisedText} from '#/api/types/marketplace';
import {deviceInformation} from '#/platform/deviceInformation';

/** The text in the app's language. Spanish is the default. */
export function readLocalisedText(text: LocalisedText | null | undefined): string {
  const isEnglish = deviceInformation.getLocales()[0]?.languageCode === 'en';
  return text?.[isEnglish ? 'en' : 'es'] ?? '';
}
