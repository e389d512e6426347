import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {type CardRequest, cardRequests, concerned} from '../cardRequests';
import type {CardFaceType} from './UseEverywhereCardDisplay';

/**
 * Whether a card may be another than the app knows, because something was asked for it: its number
 * may be dead, its PIN an old one, and it may be frozen or not.
 */
export const useIsCardUnconfirmed = (type: CardFaceType): boolean =>
  useSelector(
    ({pendingOperations, useEverywhere: {unconfirmedCards}}: RootState) =>
      unconfirmedCards.includes(type) ||
      pendingOperations.some(
        ({id, kind}) => kind === cardRequests.name && concerned[id as CardRequest] === type,
      ),
  );
