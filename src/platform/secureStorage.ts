import {plainStorage} from '#/platform/plainStorage';

/** Stores the session's secrets. Browsers have no safer storage for web pages. */
export const secureStorage = {...plainStorage};
