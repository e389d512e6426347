import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {settings} from '#/platform/settings';

const {android, ios} = settings.googleServicesFile;

/** The file holds the keys of Firebase, and is built into the app when there is one. */
export const hasFirebase = Boolean(devicePlatformIs('android') ? android : ios);
