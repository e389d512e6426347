import {generateUUID} from '../card-payment/idempotencyKey';

/**
 * Hashes a text, so that it can be compared without being stored. This is weak protection: short texts can be
 * guessed from their hash.
 */
export const hashText = (text: string): string => generateUUID(text);
