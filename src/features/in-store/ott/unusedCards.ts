import {getTime} from '#/core/backEndTime';
import type {RootState} from '#/core/state';
import type {SignedPurchase} from '#/credit/pending-operations/signedPurchases';
import {toCents} from './toCents';

/** One or more earlier cards for the merchant that may still be unused. */
interface EarlierCard {
  /** Undefined if the card is only in the back end's list of loans. */
  loanUuid?: string;
  /**
   * The card's amount in cents. Undefined if the user has logged out since the purchase, because a logout
   * deletes amounts.
   */
  amount?: string;
  /**
   * The number of cards, if no single card covers the new purchase. `amount` is then the total of these
   * cards.
   */
  cardCount?: number;
}

const FIRST_DAY_MS = 24 * 60 * 60_000;

/**
 * Whether a purchase's card may still be unused. Because the back end doesn't say whether a card was used, every card
 * counts as unused for a day.
 */
const isUnused = ({hasCard, signedAt}: SignedPurchase): boolean =>
  !hasCard || getTime() - signedAt < FIRST_DAY_MS;

type PurchaseState = Pick<RootState, 'ott' | 'signedPurchases'>;

const getPurchasesAtMerchant = ({ott, signedPurchases}: PurchaseState) =>
  signedPurchases.filter(({merchantUuid}) => merchantUuid === ott.merchantUuid);

/** Finds the latest purchase at the open merchant whose card may still be unused. */
export const findUnusedCard = (state: PurchaseState) =>
  getPurchasesAtMerchant(state).findLast(isUnused);

/**
 * Finds an earlier card that could pay this amount. A card for exactly this amount comes first, even if it is
 * older than a day. Next comes the latest unused card that is large enough.
 */
export function findEarlierCard(state: PurchaseState, cents: string): EarlierCard | undefined {
  const toEarlierCard = ({amount, loanUuid}: SignedPurchase): EarlierCard => ({
    loanUuid,
    amount: amount && toCents(amount),
  });
  const listed = state.ott.inStoreLoans
    .filter(({overview}) => overview.virtualCardDetails && overview.loanStatus !== 'PAID')
    .map(({overview}) => ({amount: toCents(overview.amount.value.displayValue)}));
  const cards = getPurchasesAtMerchant(state);
  const unused = cards.filter(isUnused).map(toEarlierCard);
  const card =
    [...cards.map(toEarlierCard), ...listed].find(({amount}) => amount === cents) ??
    unused.findLast(({amount}) => !(Number(amount) < Number(cents)));
  if (card || unused.length === 0) {
    return card;
  }
  const total = unused.reduce((sum, {amount}) => sum + Number(amount), 0);
  return {amount: String(total), cardCount: unused.length};
}
