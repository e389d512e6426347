import {useSelector} from 'react-redux';
import {StaleDataNotice} from '#/components/messages/StaleDataNotice';
import type {RootState} from '#/core/state';
import type {PaymentPart} from '#/credit/actions';
import {repayments} from '#/credit/card-payment/repayments';

/** The cached records that show what the user owes. */
export const DEBT_PARTS: PaymentPart[] = [
  'debt',
  'activeLoans',
  'upcomingPayments',
  'pastPayments',
  'cardStatement',
];

/** Warns that the shown debt may be wrong, because it is stale or because a payment is unconfirmed. */
export function DebtNotice() {
  const isUnconfirmed = useSelector(({pendingOperations}: RootState) =>
    pendingOperations.some(
      ({isInFlight, kind, succeededAt}) => kind === repayments.name && !isInFlight && !succeededAt,
    ),
  );
  return <StaleDataNotice isUnconfirmed={isUnconfirmed} records={DEBT_PARTS} />;
}
