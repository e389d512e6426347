import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {type AnalyticsEvent, emitAnalyticEventAction} from '#/core/analytics';
import {randomUuid} from '#/platform/randomUuid';
import {getBillPayment} from '../selectors';

/** Reports a payment to analytics. The request for the loan includes the same `sessionId`. */
export function usePaymentReports() {
  const {createBillResponse: bill} = useSelector(getBillPayment);
  const [sessionId] = useState(randomUuid);
  const dispatch = useDispatch();
  return {
    /** Included in every event of the payment. */
    ids: {sessionId, loanUuid: bill?.uuid ?? ''},
    report: (event: AnalyticsEvent) => dispatch(emitAnalyticEventAction(event)),
  };
}

export type PaymentReports = ReturnType<typeof usePaymentReports>;
