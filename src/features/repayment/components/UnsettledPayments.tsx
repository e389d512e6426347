import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {getDebtE5} from '#/credit/card-payment/charge';
import {repayments} from '#/credit/card-payment/repayments';
import type {PendingOperation} from '#/credit/pending-operations/actions';
import {translate} from '#/localisation/i18n';
import {PaymentNote} from './PaymentNote';

/**
 * Lists the card payments of the last day that the debt may still include. Once the debt is lower than before a
 * payment, the payment is left out. That can be wrong if something else has lowered the debt, but then the back end
 * still recognises a second payment of the same amount.
 */
function listUnsettled(state: RootState): string {
  const currentE5 = getDebtE5(state);
  const mayInclude = ({kind, succeededAt, debtE5}: PendingOperation) =>
    kind === repayments.name &&
    succeededAt &&
    debtE5 !== undefined &&
    currentE5 > 0 &&
    currentE5 >= debtE5;
  return state.pendingOperations
    .filter(mayInclude)
    .flatMap(({amount}) => amount ?? [])
    .join(' + ');
}

/** Shows which card payments may not be subtracted from the debt on the screen yet. */
export function UnsettledPayments() {
  const amount = useSelector(listUnsettled);
  return amount !== '' && <PaymentNote text={translate('repayment_unsettled', {amount})} />;
}
