import {plainStorage} from '#/platform/plainStorage';

/** Where the session is kept between two starts. A browser offers a page nothing safer. */
export const secureStorage = {...plainStorage};
