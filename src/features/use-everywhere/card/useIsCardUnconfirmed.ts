import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {type CardRequest, cardRequests, cardTypeByRequest} from '../cardRequests';
import type {CardFaceType} from './UseEverywhereCardDisplay';

/**
 * Whether the cached number, PIN and lock of a card may be wrong, because a request for this card is pending,
 * or has succeeded since the last refetch.
 */
export const useIsCardUnconfirmed = (type: CardFaceType): boolean =>
  useSelector(
    ({pendingOperations, useEverywhere: {unconfirmedCards}}: RootState) =>
      unconfirmedCards.includes(type) ||
      pendingOperations.some(
        ({id, kind}) => kind === cardRequests.name && cardTypeByRequest[id as CardRequest] === type,
      ),
  );
