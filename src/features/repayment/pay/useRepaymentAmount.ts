import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {PaymentHeader, RepaymentIdType} from '#/api/types/payments';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {clearErrorMessage} from '#/credit/actions';

/** The choice that analytics reports if the user keeps the suggested amount. */
function selectDefaultMethod(isIntervened: boolean, isOverdue: boolean): RepaymentIdType {
  if (isIntervened) {
    return 'REMAINING';
  }
  return isOverdue ? 'OVERDUE' : 'UPCOMING';
}

const getDefaultMethod = ({bootstrap, repayment}: RootState) =>
  selectDefaultMethod(
    bootstrap.payload?.interventionState !== null,
    repayment.upcomingPayments?.payments[0]?.isOverdue ?? false,
  );

/**
 * Returns the amount of the next payment, or 0 if the back end suggests none. The user can still have a debt
 * then.
 */
const getUpcomingAmount = ({header, notice}: PaymentHeader): number =>
  notice?.amountValueDisplayable?.amount.amountE5 ||
  header?.amountValueDisplayable.amount.amountE5 ||
  0;

/** Returns the amount that is selected at first: the next payment or, if there is none, the whole debt. */
export const getOpeningAmount = (paymentHeader: PaymentHeader): number =>
  getUpcomingAmount(paymentHeader) || paymentHeader.totalDue.amount.amountE5;

type AmountChoice = Exclude<RepaymentIdType, 'OVERDUE'>;

/** Manages how much the user wants to pay. */
export function useRepaymentAmount(paymentHeader: PaymentHeader) {
  const defaultMethod = useSelector(getDefaultMethod);
  const [chosen, setChosen] = useState<AmountChoice>();
  const [rawAmount, setRawAmount] = useState('');
  const dispatch = useDispatch();

  const upcoming = getUpcomingAmount(paymentHeader);
  const remaining = paymentHeader.totalDue.amount.amountE5;
  const other = Math.round(Number(rawAmount) * 100) * 1000;
  const amounts = {UPCOMING: upcoming, REMAINING: remaining, OTHER: other};
  const choiceOrDefault = chosen ?? 'UPCOMING';
  const selected = choiceOrDefault === 'UPCOMING' && !upcoming ? 'REMAINING' : choiceOrDefault;

  function choose(choice: AmountChoice) {
    // The error may be about the previous amount.
    dispatch(clearErrorMessage());
    setChosen(choice);
  }

  return {
    amountE5: amounts[selected],
    upcoming,
    remaining,
    selected,
    /** The custom amount that the user has typed, even if they have selected a suggested amount. */
    rawAmount,
    /** The choice that analytics reports. */
    selectedMethod: chosen || !upcoming ? selected : defaultMethod,
    chooseUpcoming() {
      dispatch(emitAnalyticEventAction({name: 'REPAYMENT_TOTAL_PAYMENT'}));
      choose('UPCOMING');
    },
    chooseRemaining: () => choose('REMAINING'),
    reportOtherOpened: () =>
      dispatch(emitAnalyticEventAction({name: 'REPAYMENT_OPEN_ANOTHER_AMOUNT'})),
    typeOther(typed: string) {
      setRawAmount(typed);
      choose('OTHER');
    },
  };
}

export type RepaymentAmount = ReturnType<typeof useRepaymentAmount>;
