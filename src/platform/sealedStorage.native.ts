import {secureStorage} from '#/platform/secureStorage';

export const sealedStorage = secureStorage;
