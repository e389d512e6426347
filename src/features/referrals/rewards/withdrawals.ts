import {NoResponseError} from '#/api/errors';
import {call, select} from '#/core/effects';
import {navigate} from '#/core/navigation';
import {hashText} from '#/credit/pending-operations/hashText';
import type {OperationKind} from '#/credit/pending-operations/operationKinds';
import {fetchProgramme} from '../programme';
import {getCashReward} from '../selectors';

/**
 * An unconfirmed withdrawal counts as made if its reward is gone and the total of all withdrawals has changed.
 * If only the reward is gone, the transfer may still be pending.
 */
export const withdrawals: OperationKind = {
  name: 'withdrawal',
  title: 'cash_rewards_screen.header',
  *fetchStatus({id, data}) {
    yield* call(fetchProgramme);
    const {rewardUuid, totalCashRetired: total} = (yield* select(getCashReward)) ?? {};
    if (rewardUuid && id.startsWith(rewardUuid)) {
      return undefined;
    }
    if (!total || !data?.previousTotalHash || hashText(total) === data.previousTotalHash) {
      throw new NoResponseError();
    }
    return true;
  },
  open: () => navigate({routeName: 'ReferralsRewards'}),
  openText: 'referrals_rewards_screen.header',
  isIdempotent: true,
};
