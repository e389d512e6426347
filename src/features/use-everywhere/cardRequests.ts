import type {UseEverywhereDetails} from '#/api/types/useEverywhere';
import {invalidateAfter} from '#/core/cachedRecords';
import {call, put, type SagaGenerator} from '#/core/effects';
import {navigate} from '#/core/navigation';
import type {OperationData} from '#/credit/pending-operations/actions';
import {canStartOperation} from '#/credit/pending-operations/canStartOperation';
import type {OperationKind} from '#/credit/pending-operations/operationKinds';
import {runOperation} from '#/credit/pending-operations/runOperation';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {setCardUnconfirmed} from './actions';
import type {CardFaceType} from './card/UseEverywhereCardDisplay';
import {fetchDetails} from './dataSaga';

/** For each request, checks in the card details whether it has succeeded. */
const successChecks = {
  virtualCard: ({virtualCard}: UseEverywhereDetails) => Boolean(virtualCard),
  physicalCard: ({cardShippingInfoContainer, physicalCard}: UseEverywhereDetails) =>
    Boolean(physicalCard ?? cardShippingInfoContainer),
  replacement: ({virtualCard}: UseEverywhereDetails, {cardKey}: OperationData) =>
    virtualCard?.key !== cardKey,
};

export type CardRequest = keyof typeof successChecks;

export const cardTypeByRequest: Record<CardRequest, CardFaceType> = {
  virtualCard: 'virtual',
  replacement: 'virtual',
  physicalCard: 'physical',
};

/** Requests for the user's own cards, such as ordering or replacing one. */
export const cardRequests: OperationKind = {
  name: 'cardRequest',
  title: 'operation_title_card',
  *fetchStatus({id, data = {}}) {
    const details = yield* call(fetchDetails);
    return successChecks[id as CardRequest](details, data) ? 'succeeded' : 'notFound';
  },
  open: () => navigate({routeName: 'UseEverywhere'}),
  openText: 'use_everywhere_physical_finalize',
};

interface Request {
  id: CardRequest;
  title: TranslationKey;
  data?: OperationData;
}

/** Requests that could create a second card if they were sent twice. */
const NOT_IDEMPOTENT: CardRequest[] = ['physicalCard', 'replacement'];

/**
 * Sends a request for a card, and throws if it is rejected. Returns false if its outcome is unknown, or if an
 * earlier request prevents this one.
 */
export function* requestCard(
  {id, title, data}: Request,
  send: () => SagaGenerator<unknown>,
): SagaGenerator<boolean> {
  if (NOT_IDEMPOTENT.includes(id) && !(yield* call(canStartOperation, cardRequests, id))) {
    return false;
  }
  const request = {id, subject: id, title: translate(title), data};
  const {hasSucceeded} = yield* runOperation(cardRequests, request, () =>
    invalidateAfter(['card', 'bootstrap'], function* () {
      yield* call(send);
      yield* put(setCardUnconfirmed(cardTypeByRequest[id]));
    }),
  );
  return hasSucceeded;
}
