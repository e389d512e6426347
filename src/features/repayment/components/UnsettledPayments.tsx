import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {getDebtE5} from '#/credit/card-payment/charge';
import {translate} from '#/localisation/i18n';
import {PaymentNote} from './PaymentNote';

/**
 * Lists the amounts that the user has paid by card, but still sees as debt: the back end can take a day to subtract
 * them.
 */
const listUnsettled = (state: RootState): string =>
  state.pendingOperations
    .filter(({succeededAt, debtE5}) => succeededAt && debtE5 === getDebtE5(state))
    .map(({amount}) => amount)
    .join(' + ');

/** Tells the user that the debt on the screen doesn't include their latest card payments yet. */
export function UnsettledPayments() {
  const amount = useSelector(listUnsettled);
  return amount !== '' && <PaymentNote text={translate('repayment_unsettled', {amount})} />;
}
