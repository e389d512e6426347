import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {PaymentCard} from '#/api/types/payments';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {clearErrorMessage} from '#/credit/actions';

/** Which saved card to pay with: none at first. A card that the user adds is chosen at once. */
export function useCardChoice() {
  const cards = useSelector(({repayment}: RootState) => repayment.cards);
  const [chosenUuid, setChosenUuid] = useState<string>();
  const [knownUuids, setKnownUuids] = useState<string[]>();
  const dispatch = useDispatch();

  const added = knownUuids && cards.find(({uuid}) => !knownUuids.includes(uuid));
  if (added) {
    setKnownUuids(undefined);
    setChosenUuid(added.uuid);
  }

  return {
    cards,
    chosenCard: cards.find(({uuid}) => uuid === chosenUuid),
    choose({uuid}: PaymentCard) {
      // The error was about another card.
      dispatch(clearErrorMessage());
      setChosenUuid(uuid);
    },
    addCard() {
      setKnownUuids(cards.map(({uuid}) => uuid));
      navigate({routeName: 'AddPaymentMethod'});
    },
  };
}

export type CardChoice = ReturnType<typeof useCardChoice>;
