import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {getDebtE5} from '#/credit/card-payment/charge';
import {repayments} from '#/credit/card-payment/repayments';
import {translate} from '#/localisation/i18n';
import {PaymentNote} from './PaymentNote';

/** Lists the amounts of the successful card payments that the app keeps for a day. */
const listRecentPayments = ({pendingOperations}: RootState): string =>
  pendingOperations
    .filter(({kind, succeededAt}) => kind === repayments.name && succeededAt)
    .flatMap(({amount}) => amount ?? [])
    .join(' + ');

/**
 * Shows users with a debt what they have paid by card in the last day. The back end doesn't say whether the debt still
 * includes these payments, and the debt itself is no sign, because purchases and other payments change it, too.
 */
export function UnsettledPayments() {
  const amount = useSelector(listRecentPayments);
  const hasDebt = useSelector(getDebtE5) > 0;
  return (
    hasDebt && amount !== '' && <PaymentNote text={translate('repayment_unsettled', {amount})} />
  );
}
