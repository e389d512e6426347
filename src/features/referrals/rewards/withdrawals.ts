import {NoResponseError} from '#/api/errors';
import {call, select} from '#/core/effects';
import {navigate} from '#/core/navigation';
import type {OperationKind} from '#/credit/pending-operations/operations';
import {fetchProgramme} from '../programme';
import {getCashReward} from '../selectors';

/**
 * An unconfirmed withdrawal counts as made if the total of all withdrawals has changed. If it hasn't, the withdrawal
 * may still have been made, because the back end can take a while to add it.
 */
export const withdrawals: OperationKind = {
  name: 'withdrawal',
  *fetchStatus({data}) {
    yield* call(fetchProgramme);
    const total = (yield* select(getCashReward))?.totalCashRetired;
    if (!total || !data?.previousTotal) {
      throw new NoResponseError();
    }
    return total === data.previousTotal ? 'unclear' : 'succeeded';
  },
  open: () => navigate({routeName: 'ReferralsRewards'}),
  openText: 'referrals_rewards_screen.header',
  isIdempotent: true,
};
