import {getTime} from '#/core/backEndTime';
import type {RootState} from '#/core/state';
import type {PendingOperation} from '#/credit/pending-operations/actions';
import {MISSING_CARD} from '#/credit/pending-operations/missingCards';
import {toCents} from './toCents';

/**
 * The `kind` of a pending operation for a purchase whose card exists. Its `id` is the loan's uuid, its
 * `subject` the merchant's. It is kept for a week, because the app can't tell for certain whether a card was
 * used.
 */
export const MADE_CARD = 'madeCard';

/** Recently signed purchases, with or without their card. */
export const getSignedPurchases = ({
  pendingOperations,
}: Pick<RootState, 'pendingOperations'>): PendingOperation[] =>
  pendingOperations.filter(({kind}) => kind === MISSING_CARD || kind === MADE_CARD);

/** An earlier card that may still pay for something at the merchant. */
interface EarlierCard {
  /** Undefined if only the back end lists the card. */
  loanUuid?: string;
  /** In cents. Undefined if the purchase was made before the last logout, which deletes amounts. */
  amount?: string;
  /** If no single card is large enough, how many cards there are. `amount` is their total then. */
  cardCount?: number;
}

const FIRST_DAY_MS = 24 * 60 * 60_000;

/**
 * Whether a purchase's card may still be unused. This is always true for the first 24 hours, because a new
 * page after the checkout can mean that the card was declined, and in a shop the user may still be on the way
 * to the till.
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
 * Finds an earlier card that could pay this amount, in case the user has forgotten it. Prefers a card for
 * exactly this amount, even if it seems used, to the latest unused card that is large enough.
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
