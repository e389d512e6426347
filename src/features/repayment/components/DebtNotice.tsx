import {useSelector} from 'react-redux';
import {StaleDataNotice} from '#/components/messages/StaleDataNotice';
import type {RootState} from '#/core/state';
import type {PaymentPart} from '#/credit/actions';
import {repayments} from '#/credit/card-payment/repayments';
import {getIsUnconfirmed} from '#/credit/pending-operations/selectors';

/** The parts that tell what is owed. */
export const OWED: PaymentPart[] = [
  'debt',
  'activeLoans',
  'upcomingPayments',
  'pastPayments',
  'cardStatement',
];

/** Says that what the person owes may have changed, also while a payment of theirs is in doubt. */
export function DebtNotice() {
  const isUnconfirmed = useSelector((state: RootState) => getIsUnconfirmed(state, repayments.name));
  return <StaleDataNotice isUnconfirmed={isUnconfirmed} records={OWED} />;
}
