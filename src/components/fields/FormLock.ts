import {createContext} from 'react';

/**
 * Locks the fields and buttons inside this provider while its value is true. Forms set it while a request
 * with the user's input is in flight, so that they keep showing what was sent.
 */
export const FormLock = createContext(false);
