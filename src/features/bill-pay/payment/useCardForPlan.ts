import {useEffect, useRef} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {useEffectWhen} from '#/core/useEffectWhen';
import {getCards, setSelectedDebitCard} from '#/credit/actions';
import {getRepayment} from '#/credit/selectors';
import type {PaymentReports} from './usePaymentReports';

/** If a plan requires a debit card, selects the first saved card. The user can select another one. */
export function useCardForPlan(isRequired: boolean, {ids, report}: PaymentReports) {
  const {
    cards: [firstCard],
    selectedDebitCard,
  } = useSelector(getRepayment);
  const dispatch = useDispatch();

  const hasFetchedCards = useRef(false);
  useEffect(() => {
    if (isRequired && !hasFetchedCards.current) {
      hasFetchedCards.current = true;
      dispatch(getCards());
    }
  }, [isRequired, dispatch]);

  const suggestion = isRequired && !selectedDebitCard ? firstCard : undefined;
  useEffectWhen(suggestion, card => {
    report({name: 'BILL_PAYMENT_CARD_PRE_SELECTED', params: ids});
    dispatch(setSelectedDebitCard(card));
  });

  return selectedDebitCard;
}
