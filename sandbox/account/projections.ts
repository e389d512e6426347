/*
 * Builds the two credit limit graphs of an account: how the limit grew up to today, and how far
 * payments on time could take it. Both scale today's limit by shares and pass the result through
 * `pesosOf`, so graph values are whole pesos while limits stay in cents.
 */
import type {CreditPotentialDetails, CreditProjection} from '../../src/api/types/account';
import type {Account} from '../ledger/account';
import {formatMoney} from '../ledger/money';
import {formatMonth} from './streak';

/** The credit limits of the past months, as shares of today's limit. */
const PAST_SHARES = [0.4, 0.5, 0.5, 0.7, 0.85, 1];
/** The number of payments on time that doubles the credit limit. */
const PAYMENTS_TO_DOUBLE = 20;

function monthsAgo(count: number): Date {
  const today = new Date();
  // Leaving out the day gives the first of the month, so a 31st can't spill into the next month.
  // Negative months roll back a year: 5 months before March is month -3, October of the previous
  // year.
  return new Date(today.getFullYear(), today.getMonth() - count);
}

/** Converts cents to pesos, rounded to the nearest fifty. */
const pesosOf = (cents: number) => Math.round(cents / 50_00) * 50;

function describePast({limit, loans}: Account, isNew: boolean): CreditProjection {
  // Without a loan history only the last share, 1, remains, so the graph has a single bar for the
  // current month.
  const shares = isNew || loans.length === 0 ? PAST_SHARES.slice(-1) : PAST_SHARES;
  return {
    sectionTitle: 'Así ha crecido',
    title: 'Tu límite de crédito hoy',
    subtitle: formatMoney(limit),
    graphValues: shares.map((share, index) => ({
      label: formatMonth(monthsAgo(shares.length - 1 - index)),
      value: pesosOf(limit * share),
    })),
  };
}

/**
 * `pesosOf` returns pesos but `formatMoney` takes cents, hence the factor 100. Rounding the
 * doubled limit the same way keeps the subtitle equal to the last bar: a limit of 3,330 pesos
 * gives 6,650 in both.
 */
const describeFuture = ({limit}: Account): CreditProjection => ({
  sectionTitle: 'Hasta dónde puede llegar',
  title: `Con ${PAYMENTS_TO_DOUBLE} pagos a tiempo`,
  subtitle: formatMoney(100 * pesosOf(2 * limit)),
  legend: 'Pagos a tiempo',
  graphValues: Array.from({length: PAYMENTS_TO_DOUBLE}, (_, index) => ({
    label: String(index + 1),
    value: pesosOf(limit * (1 + (index + 1) / PAYMENTS_TO_DOUBLE)),
  })),
});

/**
 * An account with a limit of zero has nothing to double, so its `potential` is null.
 */
export const describeProjections = (account: Account, isNew: boolean): CreditPotentialDetails => ({
  growth: describePast(account, isNew),
  potential: account.limit > 0 ? describeFuture(account) : null,
});
