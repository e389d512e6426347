import type {UseEverywhereDetails} from '#/api/types/useEverywhere';
import {invalidateAfter} from '#/core/cachedRecords';
import {call, put, type SagaGenerator} from '#/core/effects';
import {navigate} from '#/core/navigation';
import {
  canStartOperation,
  type OperationKind,
  runOperation,
} from '#/credit/pending-operations/runOperation';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {setCardUnconfirmed} from './actions';
import type {CardFaceType} from './card/UseEverywhereCardDisplay';
import {fetchDetails} from './dataSaga';

type Facts = Record<string, string>;

/** How the cards show that it was done. */
const signs = {
  virtualCard: ({virtualCard}: UseEverywhereDetails) => Boolean(virtualCard),
  physicalCard: ({cardShippingInfoContainer, physicalCard}: UseEverywhereDetails) =>
    Boolean(physicalCard ?? cardShippingInfoContainer),
  activation: ({physicalCard}: UseEverywhereDetails) => Boolean(physicalCard),
  replacement: ({virtualCard}: UseEverywhereDetails, {cardKey}: Facts) =>
    virtualCard?.key !== cardKey,
};

export type CardRequest = keyof typeof signs;

/** The card that each is about. */
export const concerned: Record<CardRequest, CardFaceType> = {
  virtualCard: 'virtual',
  replacement: 'virtual',
  physicalCard: 'physical',
  activation: 'physical',
};

/** What the person asks for of their own cards. */
export const cardRequests: OperationKind = {
  name: 'ownCard',
  *fetchStatus({id, facts = {}}) {
    const details = yield* call(fetchDetails);
    return signs[id as CardRequest](details, facts) || undefined;
  },
  open: () => navigate({routeName: 'UseEverywhere'}),
  openText: 'use_everywhere_physical_finalize',
};

interface Request {
  id: CardRequest;
  title: TranslationKey;
  facts?: Facts;
}

/** To ask for one of these twice might bring two cards. */
const ONLY_ONCE: CardRequest[] = ['physicalCard', 'replacement'];

/** Asks for it, and tells whether it was done. */
export function* requestCard(
  {id, title, facts}: Request,
  ask: () => SagaGenerator<unknown>,
): SagaGenerator<boolean> {
  if (ONLY_ONCE.includes(id) && !(yield* call(canStartOperation, cardRequests, id))) {
    return false;
  }
  const request = {id, subject: id, title: translate(title), facts};
  const {hasSucceeded} = yield* runOperation(cardRequests, request, () =>
    invalidateAfter(['card', 'bootstrap'], function* () {
      yield* call(ask);
      yield* put(setCardUnconfirmed(concerned[id]));
    }),
  );
  return hasSucceeded;
}
