import {settings} from '#/platform/settings';

const {android, ios} = settings.googleServicesFile;

/** The files hold the keys of Firebase, and are built into the app when both are there. */
export const hasFirebase = Boolean(android && ios);
