import type {VirtualCard} from '../../src/api/types/inStore';

/** One-time cards for shops' websites, by the key that the page has generated. */
export const cardsForPages = new Map<string, VirtualCard>();
