import {getTime} from '#/core/backEndTime';
import type {RootState} from '#/core/state';
import type {PendingOperation} from '#/credit/pending-operations/actions';
import {MISSING_CARD} from '#/credit/pending-operations/missingCards';
import {toCents} from './toCents';

/**
 * The `kind` of the record of a purchase whose card exists. Its `id` is the loan's uuid, its `subject` the
 * merchant's uuid. The record is kept for a week, because the app can't be certain that a card was used.
 */
export const CREATED_CARD = 'madeCard';

/** Returns recent purchases whose loan is signed, with or without a card. */
export const getSignedPurchases = ({
  pendingOperations,
}: Pick<RootState, 'pendingOperations'>): PendingOperation[] =>
  pendingOperations.filter(({kind}) => kind === MISSING_CARD || kind === CREATED_CARD);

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
 * Whether a purchase's card may still be unused. For 24 hours, every card counts as unused: an online payment
 * may have been declined, and in a shop the user may not have paid yet.
 */
const isUnused = ({askedAt, facts, kind}: PendingOperation): boolean =>
  kind === MISSING_CARD ||
  getTime() - askedAt < FIRST_DAY_MS ||
  !(facts?.hasPaid || facts?.inStore);

const getPurchasesAtMerchant = ({
  ott,
  pendingOperations,
}: Pick<RootState, 'ott' | 'pendingOperations'>) =>
  getSignedPurchases({pendingOperations}).filter(({subject}) => subject === ott.merchantUuid);

/** Finds the latest purchase at the open merchant whose card may still be unused. */
export const findUnusedCard = (state: Pick<RootState, 'ott' | 'pendingOperations'>) =>
  getPurchasesAtMerchant(state).findLast(isUnused);

/**
 * Finds an earlier card that could pay this amount. A card for exactly this amount comes first, even if it
 * has probably been used. Next comes the latest unused card that is large enough.
 */
export function findEarlierCard(
  state: Pick<RootState, 'ott' | 'pendingOperations'>,
  cents: string,
): EarlierCard | undefined {
  const toEarlierCard = ({amount, id}: PendingOperation): EarlierCard => ({
    loanUuid: id,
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
