import {screen} from '@testing-library/react';
import type {ReferralsProgramInfo, SentInvitation} from '#/api/types/referrals';
import {backEnd} from '#/testing/backEnd';
import {press} from '#/testing/press';
import {renderRoutes} from '#/testing/renderRoutes';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {rewardRoutes} from './routes';

const PROGRAMME = 'user/referrals/info';

const friend = (name: string, nextStep: SentInvitation['nextStep']): SentInvitation => ({
  name,
  nextStep,
  statusText: '',
  referredOn: '05/11/2026',
});

const programme = {
  rewardsStackingInfo: {
    header: '',
    cashRewardInfo: {amount: 1234.5, cardTitle: 'Cash', ctaLabel: 'Withdraw'},
    rewards: [
      {
        futureListItem: {
          consumed: false,
          conditionStr: '2 friends',
          rewards: [
            {first: 1500, second: 'pesos'},
            {first: 0, second: 'a month for free'},
          ],
        },
      },
    ],
    sentInvitations: [
      friend('Ana', 'TXN'),
      friend('Blanca', 'COMPLETED'),
      friend('Carla', 'COMPLETED'),
      friend('Diana', 'COMPLETED'),
    ],
  },
} as Partial<ReferralsProgramInfo>;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the rewards are fetched if a link opens their screen', async () => {
  backEnd.open();
  backEnd.responses[PROGRAMME] = {status: 500, body: {}};
  renderRoutes(createStore(), rewardRoutes, 'ReferralsRewards');
  await wait(100);
  expect(screen.queryByText('Cash')).toBeNull();
  backEnd.responses[PROGRAMME] = {body: programme};
  await press(/try again/i);

  screen.getByText('$1,234.50');
  screen.getByText('$1,500 pesos + a month for free');
  // Without a reward to withdraw, the button is disabled.
  expect(screen.getByRole<HTMLButtonElement>('button', {name: 'Withdraw'}).disabled).toBe(true);
  expect(screen.getAllByText('Referred on November 5, 2026')).toHaveLength(2);
  expect(['Ana', 'Blanca', 'Carla', 'Diana'].filter(name => screen.queryByText(name))).toEqual([
    'Blanca',
    'Carla',
  ]);
});

test('a reward that was earned since the last visit is shown', async () => {
  const store = createStore();
  backEnd.open();
  backEnd.responses[PROGRAMME] = {body: {rewardsStackingInfo: {header: '', rewards: []}}};
  const {unmount} = renderRoutes(store, rewardRoutes, 'ReferralsRewards');
  await wait(100);
  unmount();
  backEnd.responses[PROGRAMME] = {body: programme};
  renderRoutes(store, rewardRoutes, 'ReferralsRewards');
  await wait(100);
  screen.getByText('$1,234.50');
});

test('a cash reward is shown even if there are no other rewards', async () => {
  const {rewardsStackingInfo} = programme;
  backEnd.open();
  backEnd.responses[PROGRAMME] = {
    body: {rewardsStackingInfo: {...rewardsStackingInfo, rewards: [], sentInvitations: []}},
  };
  renderRoutes(createStore(), rewardRoutes, 'ReferralsRewards');
  await wait(100);
  screen.getByText('$1,234.50');
});
