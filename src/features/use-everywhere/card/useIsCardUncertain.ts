import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {type CardRequest, cardRequests} from '../cardRequests';
import type {CardFaceType} from './UseEverywhereCardDisplay';

const concerning: Record<CardFaceType, CardRequest[]> = {
  virtual: ['virtualCard', 'replacement'],
  physical: ['physicalCard', 'activation'],
};

/**
 * Whether a card may be another than the app knows, because something was asked for it: its number
 * may be dead, its PIN an old one, and it may be frozen or not.
 */
export const useIsCardUncertain = (type: CardFaceType): boolean =>
  useSelector(
    ({underWay, useEverywhere: {details}}: RootState) =>
      details?.[`${type}Card`]?.isUnclear ||
      underWay.some(
        ({id, kind}) => kind === cardRequests.name && concerning[type].includes(id as CardRequest),
      ),
  );
