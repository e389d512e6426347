import {getTime} from '#/core/backEndTime';
import type {RootState} from '#/core/state';
import type {PendingOperation} from '#/credit/pending-operations/actions';
import {MISSING_CARD} from '#/credit/pending-operations/missingCards';
import {toCents} from './toCents';

/**
 * What the record calls a purchase whose card is there. Nobody tells for certain when that was used,
 * so it stands there for a week, under the loan's uuid and with the merchant as its subject.
 */
export const MADE_CARD = 'madeCard';

/** The purchases that were signed lately, with their card or without. */
export const getCards = ({
  pendingOperations,
}: Pick<RootState, 'pendingOperations'>): PendingOperation[] =>
  pendingOperations.filter(({kind}) => kind === MISSING_CARD || kind === MADE_CARD);

/** A card that may still pay for something at the merchant. */
interface OpenCard {
  /** Missing when only the back end knows it. */
  loanUuid?: string;
  /** In cents. Missing when it was recorded before a logout. */
  amount?: string;
  /** How many cards there are if none of them is enough. The amount is that of all then. */
  tooSmall?: number;
}

const FIRST_DAY_MS = 24 * 60 * 60_000;

/**
 * On its first day nothing proves that a card was used: a page that is new to the app may have declined
 * it, and who closes the app may be on the way to the till.
 */
const isUnused = ({askedAt, facts, kind}: PendingOperation): boolean =>
  kind === MISSING_CARD ||
  getTime() - askedAt < FIRST_DAY_MS ||
  !(facts?.hasPaid || facts?.inStore);

const getCardsHere = ({ott, pendingOperations}: Pick<RootState, 'ott' | 'pendingOperations'>) =>
  getCards({pendingOperations}).filter(({subject}) => subject === ott.merchantUuid);

/** The latest card for the open merchant that may still be there to pay with. */
export const findUnusedCard = (state: Pick<RootState, 'ott' | 'pendingOperations'>) =>
  getCardsHere(state).findLast(isUnused);

/**
 * The card that somebody may have forgotten when they buy something for this amount: one for just
 * that, even if it seems to be used, or else the latest unused one that may be enough.
 */
export function findOpenCard(
  state: Pick<RootState, 'ott' | 'pendingOperations'>,
  cents: string,
): OpenCard | undefined {
  const toOpenCard = ({amount, id}: PendingOperation): OpenCard => ({
    loanUuid: id,
    amount: amount && toCents(amount),
  });
  const listed = state.ott.inStoreLoans
    .filter(({overview}) => overview.virtualCardDetails && overview.loanStatus !== 'PAID')
    .map(({overview}) => ({amount: toCents(overview.amount.value.displayValue)}));
  const cards = getCardsHere(state);
  const unused = cards.filter(isUnused).map(toOpenCard);
  const card =
    [...cards.map(toOpenCard), ...listed].find(({amount}) => amount === cents) ??
    unused.findLast(({amount}) => !(Number(amount) < Number(cents)));
  if (card || unused.length === 0) {
    return card;
  }
  const total = unused.reduce((sum, {amount}) => sum + Number(amount), 0);
  return {amount: String(total), tooSmall: unused.length};
}
