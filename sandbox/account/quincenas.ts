import {type Account, owedOn, sum} from '../ledger/account';
import {dayAfter, paydaysAfter, today} from '../ledger/calendar';
import type {Instalment} from '../ledger/plans';

/** A past half-month, which ended with its payday. */
export interface Quincena {
  payday: Date;
  /** The amount that was due, in cents. */
  due: number;
  outcome: 'PAID_IN_TIME' | 'LATE' | 'NOTHING_DUE';
}

const MAX_QUINCENAS = 24;

/** When each paid instalment was paid. */
const paymentDates = ({payments}: Account): Map<Instalment, Date> =>
  new Map(
    [...payments]
      .reverse()
      .flatMap(({paidAt, parts}) => parts.map(({instalment}) => [instalment, paidAt] as const)),
  );

/** All half-months since the first payday with an instalment, the latest first. */
export function quincenasOf(account: Account): Quincena[] {
  const paidOn = paymentDates(account);
  // Instalments that are neither owed nor paid belong to loans that were refinanced.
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

/** The number of consecutive half-months paid on time. Those without an instalment are skipped. */
export function streakOf(quincenas: Quincena[]): number {
  const counted = quincenas.filter(({outcome}) => outcome !== 'NOTHING_DUE');
  const lastLate = counted.findIndex(({outcome}) => outcome === 'LATE');
  return lastLate < 0 ? counted.length : lastLate;
}
