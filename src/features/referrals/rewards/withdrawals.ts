import {call, select} from '#/core/effects';
import {navigate} from '#/core/navigation';
import type {Kind} from '#/credit/under-way/undertake';
import {fetchProgramme} from '../programme';
import {getCashReward, WITHDRAWAL} from '../selectors';

/** The programme says how much was withdrawn so far, and no longer offers a reward that was. */
export const withdrawals: Kind = {
  name: WITHDRAWAL,
  *find({facts}) {
    yield* call(fetchProgramme);
    const reward = yield* select(getCashReward);
    return !reward || reward.totalCashRetired !== facts?.withdrawn || undefined;
  },
  open: () => navigate({routeName: 'ReferralsRewards'}),
  openText: 'referrals_rewards_screen.header',
};
