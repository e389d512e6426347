import {plainStorage} from '#/platform/plainStorage';

/** Where the session is stored. Browsers offer web pages nothing safer. */
export const secureStorage = {...plainStorage};
