import {type Account, owedOn, sum} from '../ledger/account';
import {dayAfter, paydaysAfter, today} from '../ledger/calendar';
import type {Instalment} from '../ledger/plans';

/** A half-month that ended with a payday. Instalments are due on paydays. */
export interface Quincena {
  payday: Date;
  /** The amount that was due on the payday, in cents. */
  due: number;
  outcome: 'PAID_IN_TIME' | 'LATE' | 'NOTHING_DUE';
}

const MAX_QUINCENAS = 24;

/** Returns the payment date of each paid instalment. */
const paymentDates = ({payments}: Account): Map<Instalment, Date> =>
  new Map(
    [...payments]
      .reverse()
      .flatMap(({paidAt, parts}) => parts.map(({instalment}) => [instalment, paidAt] as const)),
  );

/** Returns the half-months since the user's first instalment was due, the latest first. */
export function quincenasOf(account: Account): Quincena[] {
  const paidOn = paymentDates(account);
  // Leave out the instalments of refinanced loans, which are neither unpaid nor have a payment.
  const instalments = account.loans
    .flatMap(loan => loan.instalments)
    .filter(instalment => owedOn(instalment) > 0 || paidOn.has(instalment));
  const isLate = (instalment: Instalment) =>
    owedOn(instalment) > 0 ||
    (paidOn.get(instalment) ?? instalment.dueAt) >= dayAfter(instalment.dueAt, 1);

  const firstDue = Math.min(...instalments.map(({dueAt}) => dueAt.getTime()));
  if (!Number.isFinite(firstDue)) {
    return [];
  }
  return paydaysAfter(dayAfter(new Date(firstDue), -1), MAX_QUINCENAS)
    .filter(payday => payday < today())
    .map((payday, index, paydays): Quincena => {
      const previous = paydays[index - 1] ?? new Date(0);
      const dues = instalments.filter(({dueAt}) => dueAt > previous && dueAt <= payday);
      const outcome = dues.some(isLate) ? 'LATE' : 'PAID_IN_TIME';
      return {
        payday,
        due: sum(dues, ({cents}) => cents),
        outcome: dues.length > 0 ? outcome : 'NOTHING_DUE',
      };
    })
    .reverse();
}

/** Counts how many half-months in a row were paid on time. Skips those without an instalment. */
export function streakOf(quincenas: Quincena[]): number {
  const counted = quincenas.filter(({outcome}) => outcome !== 'NOTHING_DUE');
  const lastLate = counted.findIndex(({outcome}) => outcome === 'LATE');
  return lastLate < 0 ? counted.length : lastLate;
}
