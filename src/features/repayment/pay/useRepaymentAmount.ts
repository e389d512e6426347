import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {PaymentHeader, RepaymentIdType} from '#/api/types/payments';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {clearErrorMessage} from '#/credit/actions';

/** The choice that is reported for users who keep the suggested amount. */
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

/** Zero if there is no next payment, which the back end may leave out although something is owed. */
const getUpcomingAmount = ({header, notice}: PaymentHeader): number =>
  notice?.amountValueDisplayable?.amount.amountE5 ||
  header?.amountValueDisplayable.amount.amountE5 ||
  0;

/** The suggested amount. */
export const getOpeningAmount = (paymentHeader: PaymentHeader): number =>
  getUpcomingAmount(paymentHeader) || paymentHeader.totalDue.amount.amountE5;

type AmountChoice = Exclude<RepaymentIdType, 'OVERDUE'>;

/** How much to pay, in `amountE5`. The amount is always that of the selected choice. */
export function useRepaymentAmount(paymentHeader: PaymentHeader) {
  const defaultMethod = useSelector(getDefaultMethod);
  const [chosen, setChosen] = useState<AmountChoice>();
  const [rawAmount, setRawAmount] = useState('');
  const dispatch = useDispatch();

  const upcoming = getUpcomingAmount(paymentHeader);
  const remaining = paymentHeader.totalDue.amount.amountE5;
  const other = Math.round(Number(rawAmount) * 100) * 1000;
  const [knownRemaining, setKnownRemaining] = useState(remaining);
  if (remaining !== knownRemaining) {
    setKnownRemaining(remaining);
    if (remaining < knownRemaining) {
      // Something was paid meanwhile: what was typed was for the debt before.
      setChosen(undefined);
      setRawAmount('');
    }
  }
  const amounts = {UPCOMING: upcoming, REMAINING: remaining, OTHER: other};
  const wanted = chosen ?? 'UPCOMING';
  const selected = wanted === 'UPCOMING' && !upcoming ? 'REMAINING' : wanted;

  function choose(choice: AmountChoice) {
    // The error may have been about another amount.
    dispatch(clearErrorMessage());
    setChosen(choice);
  }

  return {
    amountE5: amounts[selected],
    upcoming,
    remaining,
    selected,
    /** What was typed last, even if another choice was made since. */
    rawAmount,
    /** The choice that is reported. */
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
