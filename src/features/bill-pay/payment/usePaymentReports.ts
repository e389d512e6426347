import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {type AnalyticsEvent, emitAnalyticEventAction} from '#/core/analytics';
import {randomUuid} from '#/platform/randomUuid';
import {getBillPayment} from '../selectors';

/**
 * Reports a payment to analytics. The back end receives the same `sessionId` with the request for the loan.
 */
export function usePaymentReports() {
  const {createBillResponse: bill} = useSelector(getBillPayment);
  const [sessionId] = useState(randomUuid);
  const dispatch = useDispatch();
  return {
    /** The ids that every event of this payment includes. */
    ids: {sessionId, loanUuid: bill?.uuid ?? ''},
    report: (event: AnalyticsEvent) => dispatch(emitAnalyticEventAction(event)),
  };
}

export type PaymentReports = ReturnType<typeof usePaymentReports>;
