import {generateUUID} from '../card-payment/idempotencyKey';

/**
 * What the phone keeps in place of a text that nobody may read there. It only tells whether another
 * text is the same.
 */
export const hashText = (text: string): string => generateUUID(text);
