import {deviceInformation} from '#/platform/deviceInformation';

export type Language = 'es' | 'en';

/** The app's language: Spanish, unless the device is set to English. */
export const language: Language =
  deviceInformation.getLocales()[0]?.languageCode === 'en' ? 'en' : 'es';
