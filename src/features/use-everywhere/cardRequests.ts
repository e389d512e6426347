import type {UseEverywhereDetails} from '#/api/types/useEverywhere';
import {call, put, type SagaGenerator} from '#/core/effects';
import {navigate} from '#/core/navigation';
import {whileTouching} from '#/core/upToDate';
import {type Kind, mayBegin, undertake} from '#/credit/under-way/undertake';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {changeDetails, type HeldCard, type HeldDetails} from './actions';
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

/** What the person asks for of their own cards. */
export const cardRequests: Kind = {
  name: 'ownCard',
  *find({id, facts = {}}) {
    const details = yield* call(fetchDetails);
    return signs[id as CardRequest](details, facts) || undefined;
  },
  open: () => navigate({routeName: 'UseEverywhere'}),
  openText: 'use_everywhere_physical_finalize',
};

const nothing = {mask: '', value: ''};

/** A card that is there, and of which the app knows no more. */
export const newCard: HeldCard = {
  key: '',
  cardNumber: nothing,
  validDate: nothing,
  cvv2: nothing,
  name: '',
  isLocked: false,
  isTokenized: false,
  isUnclear: true,
};

interface Request {
  id: CardRequest;
  title: TranslationKey;
  facts?: Facts;
  /** What the details say once it is done, until they are fetched anew. */
  outcome: Partial<HeldDetails>;
}

/** To ask for one of these twice might bring two cards. */
const ONLY_ONCE: CardRequest[] = ['physicalCard', 'replacement'];

/** Asks for it, and tells whether it was done. */
export function* requestCard(
  {id, title, facts, outcome}: Request,
  ask: () => SagaGenerator<unknown>,
): SagaGenerator<boolean> {
  if (ONLY_ONCE.includes(id) && !(yield* call(mayBegin, cardRequests, id))) {
    return false;
  }
  const request = {id, subject: id, title: translate(title), facts};
  const {isMade} = yield* undertake(cardRequests, request, () =>
    whileTouching(['card', 'bootstrap'], function* () {
      yield* call(ask);
      yield* put(changeDetails(outcome));
    }),
  );
  return isMade;
}
