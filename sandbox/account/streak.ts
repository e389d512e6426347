import type {StreakDetails, StreakStep} from '../../src/api/types/account';
import {type Account, unpaidInstalmentsOf} from '../ledger/account';
import {dayAfter, paydaysAfter, today} from '../ledger/calendar';
import {toDisplayValue} from '../ledger/money';
import {type Quincena, quincenasOf, streakOf} from './quincenas';

/** The number of consecutive payments on time that earns a reward. */
const PAYMENTS_FOR_REWARD = 4;
const REWARD = 500_00;
/** The number of rewards that the streak calendar shows. */
const REWARDS_SHOWN = 2;

const statuses = {
  PAID_IN_TIME: 'ACHIEVED',
  LATE: 'BROKEN',
  NOTHING_DUE: 'DEFERRED',
} satisfies Record<Quincena['outcome'], StreakStep['status']>;

/** Formats a month, such as "ene" for January. */
export const formatMonth = (date: Date) => date.toLocaleDateString('es-MX', {month: 'short'});

/** Formats a day and month, such as "15 ene". */
const formatShortDate = (date: Date) => `${date.getDate()} ${formatMonth(date)}`;

const pastStep = ({payday, outcome}: Quincena): StreakStep => ({
  status: statuses[outcome],
  dateString: formatShortDate(payday),
});

function stepsToCome(account: Account, count: number): StreakStep[] {
  const nextDue = unpaidInstalmentsOf(account)[0]?.instalment.dueAt;
  return paydaysAfter(dayAfter(today(), -1), count).map((payday, index) => ({
    status: index === 0 && nextDue && nextDue <= payday ? 'PENDING' : 'INITIALIZED',
    dateString: formatShortDate(payday),
  }));
}

const countPaid = (quincenas: Quincena[]): number =>
  quincenas.filter(({outcome}) => outcome === 'PAID_IN_TIME').length;

/** Returns the latest half-months, ending with the `count`th one that was paid on time. */
const takeUntilPaid = (quincenas: Quincena[], count: number): Quincena[] =>
  quincenas.filter((_, index) => countPaid(quincenas.slice(0, index)) < count);

/** Adds the reward to a step. The app only shows rewards of steps that aren't PENDING. */
const withReward = (step: StreakStep): StreakStep => ({
  ...step,
  status: step.status === 'PENDING' ? 'INITIALIZED' : step.status,
  reward: toDisplayValue(REWARD),
});

function addRewards(steps: StreakStep[]): StreakStep[] {
  const counted = steps.filter(({status}) => status !== 'DEFERRED');
  return steps.map(step =>
    counted.indexOf(step) % PAYMENTS_FOR_REWARD === PAYMENTS_FOR_REWARD - 1
      ? withReward(step)
      : step,
  );
}

export function describeStreak(account: Account): StreakDetails {
  const quincenas = quincenasOf(account);
  const streak = streakOf(quincenas);
  const shownLength = PAYMENTS_FOR_REWARD * REWARDS_SHOWN;
  const achieved = streak % shownLength;
  // Users without a streak also see their latest half-months, including the late payment.
  const lost = streak === 0 ? quincenas.slice(0, PAYMENTS_FOR_REWARD).reverse() : [];
  const towardsGoals = [
    ...takeUntilPaid(quincenas, achieved).reverse().map(pastStep),
    ...stepsToCome(account, shownLength - achieved),
  ];
  return {
    currentStreak: {label: 'Tu racha', value: streak},
    milestoneStreak: {
      label: 'Meta para ganar',
      value: streak - (streak % PAYMENTS_FOR_REWARD) + PAYMENTS_FOR_REWARD,
    },
    reward: {value: toDisplayValue(REWARD)},
    calendar: {
      totalStreak: streak,
      steps: [...lost.map(pastStep), ...addRewards(towardsGoals)],
    },
  };
}
