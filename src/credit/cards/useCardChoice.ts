import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {PaymentCard} from '#/api/types/payments';
import {navigate} from '#/core/navigation';
import {clearErrorMessage} from '#/credit/actions';
import {getRepayment} from '#/credit/selectors';

/**
 * Lets the user choose a saved card to pay with. No card is selected at first. A newly added card is selected
 * immediately.
 */
export function useCardChoice() {
  const {addedCardUuid, cards} = useSelector(getRepayment);
  const [chosenUuid, setChosenUuid] = useState<string>();
  /** The value of `addedCardUuid` when the user opened the form for a new card. */
  const [previouslyAddedUuid, setPreviouslyAddedUuid] = useState<string | null>();
  const dispatch = useDispatch();

  if (previouslyAddedUuid !== undefined && addedCardUuid && addedCardUuid !== previouslyAddedUuid) {
    setPreviouslyAddedUuid(undefined);
    setChosenUuid(addedCardUuid);
  }

  return {
    cards,
    chosenCard: cards.find(({uuid}) => uuid === chosenUuid),
    choose({uuid}: PaymentCard) {
      // Clear the error message, because it is about the previous card.
      dispatch(clearErrorMessage());
      setChosenUuid(uuid);
    },
    addCard() {
      setPreviouslyAddedUuid(addedCardUuid);
      navigate({routeName: 'AddPaymentMethod'});
    },
  };
}

export type CardChoice = ReturnType<typeof useCardChoice>;
