import type {StreakDetails, StreakStep} from '../../src/api/types/account';
import {type Account, duesOf} from '../ledger/account';
import {dayAfter, paydaysAfter, today} from '../ledger/calendar';
import {shown} from '../ledger/money';
import {type Quincena, quincenasOf, streakOf} from './quincenas';

/** The number of consecutive payments that earns a reward. */
const GOAL = 4;
const REWARD = 500_00;
/** The number of goals in the calendar. */
const GOALS_SHOWN = 2;

const statuses = {
  PAID_IN_TIME: 'ACHIEVED',
  LATE: 'BROKEN',
  NOTHING_DUE: 'DEFERRED',
} satisfies Record<Quincena['outcome'], StreakStep['status']>;

/** "ene" */
export const formatMonth = (date: Date) => date.toLocaleDateString('es-MX', {month: 'short'});

/** "15 ene" */
const formatShortDate = (date: Date) => `${date.getDate()} ${formatMonth(date)}`;

const pastStep = ({payday, outcome}: Quincena): StreakStep => ({
  status: statuses[outcome],
  dateString: formatShortDate(payday),
});

function stepsToCome(account: Account, count: number): StreakStep[] {
  const nextDue = duesOf(account)[0]?.instalment.dueAt;
  return paydaysAfter(dayAfter(today(), -1), count).map((payday, index) => ({
    status: index === 0 && nextDue && nextDue <= payday ? 'PENDING' : 'INITIALIZED',
    dateString: formatShortDate(payday),
  }));
}

const countPaid = (quincenas: Quincena[]): number =>
  quincenas.filter(({outcome}) => outcome === 'PAID_IN_TIME').length;

/** The latest half-months, up to `count` paid ones, and those without an instalment in between. */
const takePaid = (quincenas: Quincena[], count: number): Quincena[] =>
  quincenas.filter((_, index) => countPaid(quincenas.slice(0, index)) < count);

/** The app draws an hourglass for PENDING. INITIALIZED shows the reward. */
const withReward = (step: StreakStep): StreakStep => ({
  ...step,
  status: step.status === 'PENDING' ? 'INITIALIZED' : step.status,
  reward: shown(REWARD),
});

function addRewards(steps: StreakStep[]): StreakStep[] {
  const counted = steps.filter(({status}) => status !== 'DEFERRED');
  return steps.map(step => (counted.indexOf(step) % GOAL === GOAL - 1 ? withReward(step) : step));
}

export function describeStreak(account: Account): StreakDetails {
  const quincenas = quincenasOf(account);
  const streak = streakOf(quincenas);
  const shownLength = GOAL * GOALS_SHOWN;
  const achieved = streak % shownLength;
  // A user without a streak sees the late payment that ended the last one.
  const lost = streak === 0 ? quincenas.slice(0, GOAL).reverse() : [];
  const towardsGoals = [
    ...takePaid(quincenas, achieved).reverse().map(pastStep),
    ...stepsToCome(account, shownLength - achieved),
  ];
  return {
    currentStreak: {label: 'Tu racha', value: streak},
    milestoneStreak: {label: 'Meta para ganar', value: streak - (streak % GOAL) + GOAL},
    reward: {value: shown(REWARD)},
    calendar: {
      totalStreak: streak,
      steps: [...lost.map(pastStep), ...addRewards(towardsGoals)],
    },
  };
}
