import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {PaymentCard} from '#/api/types/payments';
import {clearErrorMessage} from '#/credit/actions';
import {getRepayment} from '#/credit/selectors';

/** Lets the user choose a saved card to pay with. No card is selected at first. */
export function useCardChoice() {
  const {cards} = useSelector(getRepayment);
  const [chosenUuid, setChosenUuid] = useState<string>();
  const dispatch = useDispatch();
  return {
    cards,
    chosenCard: cards.find(({uuid}) => uuid === chosenUuid),
    choose({uuid}: PaymentCard) {
      // Clear the error message, because it is about the previous card.
      dispatch(clearErrorMessage());
      setChosenUuid(uuid);
    },
  };
}

export type CardChoice = ReturnType<typeof useCardChoice>;
