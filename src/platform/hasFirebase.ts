import {settings} from '#/platform/settings';

const {android, ios} = settings.googleServicesFile;

/** Whether Firebase is configured. Its keys are in two files, which the app needs both of. */
export const hasFirebase = Boolean(android && ios);
