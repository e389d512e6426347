import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {type CardRequest, cardRequests, cardTypeByRequest} from '../cardRequests';
import type {CardFaceType} from './UseEverywhereCardDisplay';

/** Whether the cached details of a card may be wrong, because the card was changed or is being changed. */
export const useIsCardUnconfirmed = (type: CardFaceType): boolean =>
  useSelector(
    ({pendingOperations, useEverywhere: {unconfirmedCards}}: RootState) =>
      unconfirmedCards.includes(type) ||
      pendingOperations.some(
        ({id, kind}) => kind === cardRequests.name && cardTypeByRequest[id as CardRequest] === type,
      ),
  );
