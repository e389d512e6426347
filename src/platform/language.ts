import {deviceInformation} from '#/platform/deviceInformation';

export type Language = 'es' | 'en';

/** What the app speaks while it runs: Spanish, unless the device speaks English. */
export const language: Language =
  deviceInformation.getLocales()[0]?.languageCode === 'en' ? 'en' : 'es';
