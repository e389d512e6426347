import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import {randomUuid} from '#/platform/randomUuid';
import {getBillPayment} from '../selectors';

/** Reports one payment to analytics, under an id that its loan carries too. */
export function usePaymentReports() {
  const {createBillResponse: bill} = useSelector(getBillPayment);
  const [sessionId] = useState(randomUuid);
  const dispatch = useDispatch();
  return {
    sessionId,
    report(name: string, params?: Record<string, string>) {
      const ids = {sessionId, loanUuid: bill?.uuid ?? ''};
      dispatch(emitAnalyticEventAction({name, params: {...params, ...ids}}));
    },
  };
}

export type PaymentReports = ReturnType<typeof usePaymentReports>;
