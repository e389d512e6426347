import type {RootState} from '#/core/state';
import type {Undertaking} from '#/credit/under-way/actions';
import {MISSING_CARD} from '#/credit/under-way/missingCards';
import {toCents} from './toCents';

/**
 * What the record calls a purchase whose card is there. Nobody tells for certain when that was used,
 * so it stands there for a week, under the loan's uuid and with the merchant as its subject.
 */
export const MADE_CARD = 'madeCard';

export const findMadeCard = (
  {underWay}: RootState,
  loanUuid: string | undefined,
): Undertaking | undefined => underWay.find(({kind, id}) => kind === MADE_CARD && id === loanUuid);

const CARDS = [MISSING_CARD, MADE_CARD];

/** A card that may still pay for something at the merchant. */
interface OpenCard {
  /** Missing when only the back end knows it. */
  loanUuid?: string;
  /** In cents. Missing when it was recorded before a logout. */
  amount?: string;
}

/**
 * The cards that somebody may forget when they buy something for this amount: any that wasn't used
 * yet, and of those that may have been used, the ones for the same amount.
 */
export function findOpenCards(
  {ott, underWay}: Pick<RootState, 'ott' | 'underWay'>,
  cents: string,
): OpenCard[] {
  const isUnused = ({id, kind, facts}: Undertaking) =>
    kind === MISSING_CARD ||
    (!facts?.hasPaid && (!facts?.inStore || id === ott.cardPurchase?.loanUuid));
  const recorded = underWay
    .filter(({kind, subject}) => subject === ott.merchantUuid && CARDS.includes(kind))
    .map(card => ({...card, cents: card.amount && toCents(card.amount)}))
    .filter(card => !card.cents || card.cents === cents || isUnused(card))
    .map(({id, cents: amount}) => ({loanUuid: id, amount}));
  if (recorded.some(({amount}) => amount === cents)) {
    return recorded;
  }
  const listed = ott.inStoreLoans
    .filter(({overview}) => overview.virtualCardDetails && overview.loanStatus !== 'PAID')
    .map(({overview}) => ({amount: toCents(overview.amount.value.displayValue)}))
    .filter(({amount}) => amount === cents);
  return [...recorded, ...listed];
}
