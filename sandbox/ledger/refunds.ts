/*
 * Keeps each user's open refunds, describes them for the app and books them against a purchase.
 * Both exported functions read the same per-user state: describeRefunds lists what is open along
 * with the loans it could belong to, and assignRefund takes the chosen refund out of that list
 * once its payment is recorded.
 */
import {randomUUID} from 'node:crypto';
import type {BootstrapPayload} from '../../src/api/types/bootstrap';
import {Refusal} from '../operation';
import {perUser, type User} from '../users';
import {isActive, type Loan, recordPayment, unpaidInstalmentsOf} from './account';
import {formatDate} from './calendar';
import {productIconOf} from './describe';
import {accountOf} from './ledger';
import {formatMoney, toDisplayValue} from './money';

/** A refund from a shop that the user hasn't assigned to a purchase yet. */
interface Refund {
  key: string;
  cents: number;
}

const WITH_REFUNDS = '99';

/**
 * The list sits inside an object so that assignRefund can replace `open` while the per-user holder
 * stays the same. Amounts are in cents, so 350_00 is $350.
 */
const refundsOf = perUser<{open: Refund[]}>(({firstPhone}) => ({
  open: firstPhone.endsWith(WITH_REFUNDS)
    ? [350_00, 129_00].map(cents => ({key: randomUUID(), cents}))
    : [],
}));

const describeCandidate = (loan: Loan) => ({
  ctaLabel: 'Es de esta compra',
  loanDetails: {
    key: loan.uuid,
    title: loan.title,
    subtitle: formatDate(loan.madeAt),
    amount: toDisplayValue(loan.amount),
    appProductIcon: productIconOf(loan),
  },
});

export function describeRefunds(user: User): BootstrapPayload['unassignedRefundsWarning'] {
  const {open} = refundsOf(user);
  if (open.length === 0) {
    return null;
  }
  // The candidates don't depend on the refund, so the containers below share one list.
  const candidates = accountOf(user).loans.filter(isActive).map(describeCandidate);
  return {
    banner: {
      title: 'Tienes un reembolso',
      description: 'Dinos de qué compra es, y lo restamos de lo que debes.',
      actionLabel: 'Elegir compra',
      actionType: 'GO_TO_UNASSIGNED_REFUNDS',
    },
    unassignedRefundContainers: open.map(({key, cents}) => ({
      key,
      title: `Te devolvieron ${formatMoney(cents)}`,
      subtitle: '¿De cuál de tus compras es?',
      amount: toDisplayValue(cents),
      unassignedRefundLoans: candidates,
    })),
  };
}

/** Deducts a refund from the debt of a purchase. */
export function assignRefund(user: User, refundKey: string, loanUuid: string) {
  const refunds = refundsOf(user);
  const refund = refunds.open.find(({key}) => key === refundKey);
  const account = accountOf(user);
  const dues = unpaidInstalmentsOf(account).filter(({loan}) => loan.uuid === loanUuid);
  // Both checks come before anything changes. A refund that was already assigned is no longer in
  // `open`, so a repeated request ends here instead of being deducted twice. An unknown loan and
  // one without unpaid instalments both give empty dues.
  if (!refund || dues.length === 0) {
    throw new Refusal(404, {message: 'Ese reembolso ya no se puede asignar a esa compra.'});
  }
  // The payment is limited to this loan's dues. It is recorded before the refund is removed, so if
  // it throws, the refund stays open.
  recordPayment(account, refund.cents, 'Reembolso', {dues});
  refunds.open = refunds.open.filter(other => other !== refund);
}
