import {processCashReward} from '#/api/referrals';
import {apiSaga} from '#/api/requests';
import type {CashRewardRequest} from '#/api/types/referrals';
import {invalidateAfter} from '#/core/cachedRecords';
import {all, call, put, select, takeLeading} from '#/core/effects';
import {isInFront, replaceScreen, type Screen} from '#/core/navigation';
import {showSuccessToast} from '#/core/toasts';
import {canStartOperation} from '#/credit/pending-operations/canStartOperation';
import {runOperation} from '#/credit/pending-operations/runOperation';
import {watchUnconfirmed} from '#/credit/pending-operations/watchUnconfirmed';
import {translate} from '#/localisation/i18n';
import {PriceFormatter} from '#/localisation/money';
import {carryOut} from '#/session/carryOut';
import {fetchProgramme, PROGRAMME_RECORDS} from '../programme';
import {getCashReward} from '../selectors';
import * as actions from './actions';
import {withdrawals} from './withdrawals';

function openReceipt(screen: Screen) {
  if (isInFront(screen)) {
    replaceScreen('CashRewardSucceeded');
  } else {
    showSuccessToast({title: translate('cash_rewards_screen.sent')});
  }
}

/**
 * Returns the id of a withdrawal. It contains the bank account, because sending the same reward to another
 * account is a different withdrawal.
 */
const getWithdrawalId = ({clabe, rewardUuid}: CashRewardRequest) => `${rewardUuid} ${clabe}`;

/**
 * Withdraws a reward. Only one withdrawal at a time can be unconfirmed, because its outcome is found by the
 * total of all withdrawals.
 */
function* withdraw(request: CashRewardRequest) {
  // The user may have withdrawn the reward on another phone.
  yield* call(fetchProgramme);
  const reward = yield* select(getCashReward);
  const withdrawal = {
    id: getWithdrawalId(request),
    subject: withdrawals.name,
    title: translate('operation_to_account', {
      title: translate('cash_rewards_screen.header'),
      lastDigits: request.clabe.slice(-4),
    }),
    amount: PriceFormatter.format(reward?.amount ?? 0),
    data: {previousTotal: reward?.totalCashRetired},
  };
  return yield* runOperation(withdrawals, withdrawal, () =>
    invalidateAfter(PROGRAMME_RECORDS, () => apiSaga(processCashReward, request)),
  );
}

function* withdrawOnce(request: CashRewardRequest, screen: Screen) {
  const sameWithdrawal = {id: getWithdrawalId(request)};
  if (!(yield* call(canStartOperation, withdrawals, withdrawals.name, sameWithdrawal))) {
    return;
  }
  const {hasSucceeded, response} = yield* call(withdraw, request);
  if (hasSucceeded) {
    yield* put(actions.setRewardSucceeded(response ?? {}));
    openReceipt(screen);
  }
}

function* withdrawCashReward({payload: request}: ReturnType<typeof actions.withdrawReward>) {
  const options = {
    loadingFlag: [
      actions.startBlockingNetworkRequest,
      actions.finishBlockingNetworkRequest,
    ] as const,
    setMessage: actions.setErrorMessage,
  };
  yield* put(actions.clearErrorMessage());
  yield* carryOut(options, screen => withdrawOnce(request, screen));
}

export function* rewardSaga() {
  yield* all([
    watchUnconfirmed(withdrawals),
    takeLeading(actions.withdrawReward, withdrawCashReward),
  ]);
}
