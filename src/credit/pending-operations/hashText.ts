import {generateUUID} from '../card-payment/idempotencyKey';

/**
 * Hashes a text, so that it can be compared without being stored in plain text. The hash has only 32 bits and
 * no key: short texts can be found by trying.
 */
export const hashText = (text: string): string => generateUUID(text);
