import type {VirtualCard} from '../../src/api/types/inStore';

/** One-time cards by the purchase key that the shop's page has generated. */
export const cardsForPages = new Map<string, VirtualCard>();

/** The numbers of the one-time cards that have paid on a shop's page. */
export const usedCards = new Set<string>();
