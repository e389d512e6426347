import {deviceInformation} from '#/platform/deviceInformation';

/** What the app speaks while it runs: Spanish, unless the device speaks English. */
export const language = deviceInformation.getLocales()[0]?.languageCode === 'en' ? 'en' : 'es';
