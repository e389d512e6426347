import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {useOnOpening} from '#/components/screens/useOnOpening';
import type {RootState} from '#/core/state';
import {checkIfPreAuthCardTokenized, getPreAuthCardDetails, tokenizePreAuthCard} from './actions';

const getPreAuthCard = ({preAuthCard}: RootState) => preAuthCard;

/** The card for paying in shops by tapping the phone. Fetches it and looks for it in the wallet. */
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
    /** What the back end knows: whether any wallet has the card. */
    isInSomeWallet: details?.isTokenized ?? false,
    isInThisWallet: isPreAuthCardTokenized,
    isLoading,
    addToWallet: () => dispatch(tokenizePreAuthCard(uuid)),
  };
}
