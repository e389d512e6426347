import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {useIsOld} from '#/core/useIsOld';
import type {Undertaking} from '#/credit/under-way/actions';
import {type CardRequest, cardRequests} from '../cardRequests';
import type {CardFaceType} from './UseEverywhereCardDisplay';

const concerning: Record<CardFaceType, CardRequest[]> = {
  virtual: ['virtualCard', 'replacement'],
  physical: ['physicalCard', 'activation'],
};

/** What the person has asked for that may change the card at any moment. */
export const useCardRequest = (type: CardFaceType): Undertaking | undefined =>
  useSelector(({underWay}: RootState) =>
    underWay.find(
      ({id, kind}) => kind === cardRequests.name && concerning[type].includes(id as CardRequest),
    ),
  );

/** Whether the card is as the app knows it. If not, its number may be dead. */
export function useIsCardCertain(type: CardFaceType): boolean {
  const request = useCardRequest(type);
  const isOld = useIsOld('ownCards');
  return !request && !isOld;
}
