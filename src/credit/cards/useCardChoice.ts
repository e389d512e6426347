import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {PaymentCard} from '#/api/types/payments';
import {navigate} from '#/core/navigation';
import {clearErrorMessage} from '#/credit/actions';
import {getRepayment} from '#/credit/selectors';

/** Which saved card to pay with: none at first. A card that the user adds is chosen at once. */
export function useCardChoice() {
  const {addedCardUuid, cards} = useSelector(getRepayment);
  const [chosenUuid, setChosenUuid] = useState<string>();
  /** What was added before the person went to add a card. */
  const [formerUuid, setFormerUuid] = useState<string | null>();
  const dispatch = useDispatch();

  if (formerUuid !== undefined && addedCardUuid && addedCardUuid !== formerUuid) {
    setFormerUuid(undefined);
    setChosenUuid(addedCardUuid);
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
      setFormerUuid(addedCardUuid);
      navigate({routeName: 'AddPaymentMethod'});
    },
  };
}

export type CardChoice = ReturnType<typeof useCardChoice>;
