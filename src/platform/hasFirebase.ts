import {settings} from '#/platform/settings';

const {android, ios} = settings.googleServicesFile;

/** True if Firebase is configured, which requires the settings for both Android and iOS. */
export const hasFirebase = Boolean(android && ios);
