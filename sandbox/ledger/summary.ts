/*
 * Builds the part of the bootstrap payload that tells a user how much credit is left and what must
 * be paid next. summaryOf reads the account once, and nextPaymentOf turns its unpaid instalments
 * into a single amount and date. That one result decides the due payment, the refinancing offer
 * and the timer text, so the three agree with each other.
 */
import type {BootstrapPayload, DueDateTimer} from '../../src/api/types/bootstrap';
import type {User} from '../users';
import {
  type Account,
  availableCash,
  availableCredit,
  isOverdue,
  lateFeeOwedOn,
  owedOn,
  sum,
  type UnpaidInstalment,
  unpaidInstalmentsOf,
} from './account';
import {formatDate, today} from './calendar';
import {accountOf} from './ledger';
import {formatMoney, toDisplayValue, toMoney} from './money';
import {describeRefunds} from './refunds';

const REFINANCING_OFFER: BootstrapPayload['paymentWarning'] = {
  title: '¿Se te juntaron los pagos?',
  description: 'Refinancia tu deuda: un solo plan, a tu ritmo y con descuento.',
  actionLabel: 'Ver planes',
  actionType: 'GO_TO_REFINANCE_LOAN_PLAN',
};

export const centsOfDues = (dues: UnpaidInstalment[]): number =>
  sum(dues, ({instalment}) => owedOn(instalment));

/** The next payment: everything that is late, or else the instalments that are due first. */
export function nextPaymentOf(account: Account) {
  const dues = unpaidInstalmentsOf(account);
  // The first entry sets both the date and the kind of payment, so this relies on
  // unpaidInstalmentsOf putting the earliest due instalment first.
  const [first] = dues;
  if (!first) {
    return undefined;
  }
  const {dueAt} = first.instalment;
  const isLate = isOverdue(first.instalment);
  // With two late instalments and one due next month, the two late ones are added up. If nothing
  // is late, instalments of several loans that share the first due date are added up. The times
  // are compared as numbers, because === on two Date objects compares identity.
  const meant = dues.filter(({instalment}) =>
    isLate ? isOverdue(instalment) : instalment.dueAt.getTime() === dueAt.getTime(),
  );
  const lateFee = sum(meant, ({instalment}) => lateFeeOwedOn(instalment));
  return {dueAt, isLate, cents: centsOfDues(meant), lateFee};
}

/** Describes the next payment, for example as "Paga $662.71 a más tardar el" and "15 de enero". */
function describeNextPayment({
  cents,
  dueAt,
  isLate,
}: NonNullable<ReturnType<typeof nextPaymentOf>>): DueDateTimer {
  const amount = formatMoney(cents);
  if (isLate) {
    return {description: `Debes ${amount} desde el`, dueDate: formatDate(dueAt)};
  }
  // This holds only if dueAt is exactly the instant that today() returns. A different time on the
  // same day would get the text with the date.
  return Number(dueAt) === Number(today())
    ? {description: `Paga ${amount}`, dueDate: 'hoy'}
    : {description: `Paga ${amount} a más tardar el`, dueDate: formatDate(dueAt)};
}

/**
 * Merges both forms of the amount into one object. If they share a member, the one from
 * toDisplayValue wins.
 */
const shownCredit = (cents: number) => ({available: {...toMoney(cents), ...toDisplayValue(cents)}});

export function summaryOf(
  user: User,
): Pick<
  BootstrapPayload,
  | 'creditBalance'
  | 'duePayment'
  | 'paymentWarning'
  | 'dueDateTimer'
  | 'interventionState'
  | 'recentlyUsedSpeiAccountNumbers'
  | 'unassignedRefundsWarning'
> {
  const account = accountOf(user);
  const credit = availableCredit(account);
  const next = nextPaymentOf(account);
  // Total and marketplace show the same credit, while cash has its own limit from availableCash.
  // Loans without a recipientKey add nothing to the account numbers, and the Set drops repeats but
  // keeps the order of first use. Without a next payment, duePayment is null but dueDateTimer is
  // undefined.
  return {
    creditBalance: {
      total: shownCredit(credit),
      directLoan: shownCredit(availableCash(account)),
      marketplace: shownCredit(credit),
      isDirectLoanDisabled: account.limit === 0,
      directLoanDisabledReason: 'Podrás retirar en efectivo cuando aprobemos tu crédito.',
    },
    interventionState: account.mustPayFirst
      ? {
          title: 'Primero un pago',
          body: 'Para volver a comprar con tu crédito, paga algo de lo que debes.',
        }
      : null,
    recentlyUsedSpeiAccountNumbers: [
      ...new Set(account.loans.flatMap(({recipientKey = []}) => recipientKey)),
    ],
    unassignedRefundsWarning: describeRefunds(user),
    duePayment: next ? {isOverdue: next.isLate} : null,
    paymentWarning: next?.isLate ? REFINANCING_OFFER : null,
    dueDateTimer: next && describeNextPayment(next),
  };
}
