import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {type AnalyticsEvent, emitAnalyticEventAction} from '#/core/analytics';
import {randomUuid} from '#/platform/randomUuid';
import {getBillPayment} from '../selectors';

/** Reports one payment to analytics, under an id that its loan carries too. */
export function usePaymentReports() {
  const {createBillResponse: bill} = useSelector(getBillPayment);
  const [sessionId] = useState(randomUuid);
  const dispatch = useDispatch();
  return {
    /** Every event of the payment carries them. */
    ids: {sessionId, loanUuid: bill?.uuid ?? ''},
    report: (event: AnalyticsEvent) => dispatch(emitAnalyticEventAction(event)),
  };
}

export type PaymentReports = ReturnType<typeof usePaymentReports>;
