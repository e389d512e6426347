import {plainStorage} from '#/platform/plainStorage';

/**
 * Stores the session's secrets. In a browser, they are stored like other values, because web pages have no
 * safer storage.
 */
export const secureStorage = {...plainStorage};
