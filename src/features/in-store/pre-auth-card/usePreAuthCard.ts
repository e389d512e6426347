import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {useOnOpening} from '#/components/screens/useOnOpening';
import type {RootState} from '#/core/state';
import {checkIfPreAuthCardTokenized, getPreAuthCardDetails, tokenizePreAuthCard} from './actions';

const getPreAuthCard = ({preAuthCard}: RootState) => preAuthCard;

/** The card for contactless payments in shops. Fetches it, and checks whether the phone's wallet has it. */
export function usePreAuthCard() {
  const dispatch = useDispatch();
  const {details, isLoading, isPreAuthCardTokenized} = useSelector(getPreAuthCard);
  const uuid = details?.key;
  const lastFourDigits = details?.cardNumber?.value.slice(-4) ?? '';

  useOnOpening(() => dispatch(getPreAuthCardDetails()));
  useEffect(() => {
    if (uuid) {
      dispatch(checkIfPreAuthCardTokenized(lastFourDigits));
    }
  }, [dispatch, uuid, lastFourDigits]);

  return {
    /** Whether any wallet has the card, according to the back end. */
    isInSomeWallet: details?.isTokenized ?? false,
    isInThisWallet: isPreAuthCardTokenized,
    isLoading,
    addToWallet: () => dispatch(tokenizePreAuthCard(uuid)),
  };
}
