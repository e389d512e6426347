import type {RootState} from '#/core/state';
import type {Undertaking} from '#/credit/under-way/actions';
import {MISSING_CARD} from '#/credit/under-way/missingCards';
import {toCents} from './toCents';

/**
 * What the record calls a purchase whose card is there. Nobody tells for certain when that was used,
 * so it stands there for a week, under the loan's uuid and with the merchant as its subject.
 */
export const MADE_CARD = 'madeCard';

/** The purchases that were signed lately, with their card or without. */
export const getCards = ({underWay}: Pick<RootState, 'underWay'>): Undertaking[] =>
  underWay.filter(({kind}) => kind === MISSING_CARD || kind === MADE_CARD);

/** A card that may still pay for something at the merchant. */
interface OpenCard {
  /** Missing when only the back end knows it. */
  loanUuid?: string;
  /** In cents. Missing when it was recorded before a logout. */
  amount?: string;
}

/**
 * The card that somebody may have forgotten when they buy something for this amount: one for just
 * that, even if it seems to be used, or else the latest that isn't.
 */
export function findOpenCard(
  {ott, underWay}: Pick<RootState, 'ott' | 'underWay'>,
  cents: string,
): OpenCard | undefined {
  const recorded = getCards({underWay})
    .filter(({subject}) => subject === ott.merchantUuid)
    .map(({amount, facts, id, kind}) => ({
      loanUuid: id,
      amount: amount && toCents(amount),
      isUnused:
        kind === MISSING_CARD ||
        (!facts?.hasPaid && (!facts?.inStore || id === ott.cardPurchase?.loanUuid)),
    }));
  const listed = ott.inStoreLoans
    .filter(({overview}) => overview.virtualCardDetails && overview.loanStatus !== 'PAID')
    .map(({overview}) => ({amount: toCents(overview.amount.value.displayValue)}));
  return (
    [...recorded, ...listed].find(({amount}) => amount === cents) ??
    recorded.filter(({isUnused}) => isUnused).at(-1)
  );
}
