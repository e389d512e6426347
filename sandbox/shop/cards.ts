import type {VirtualCard} from '../../src/api/types/inStore';

/** One-time cards for the pages on which they are wanted, by the key that the page made up. */
export const cardsForPages = new Map<string, VirtualCard>();
