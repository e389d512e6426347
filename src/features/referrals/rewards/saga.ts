import {type ApiError, isInDoubt} from '#/api/errors';
import {processCashReward} from '#/api/referrals';
import {apiSaga, toApiError} from '#/api/requests';
import type {CashRewardRequest} from '#/api/types/referrals';
import {call, put, select, takeLeading} from '#/core/effects';
import {getCurrentScreen, isInFront, replaceScreen} from '#/core/navigation';
import {showSuccessToast} from '#/core/toasts';
import {whileMarked} from '#/core/whileMarked';
import {translate} from '#/localisation/i18n';
import {showAlert} from '#/platform/showAlert';
import {duringSession} from '#/session/duringSession';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';
import {forgetProgramme, getProgramme} from '../actions';
import {getHasReferralsV2} from '../selectors';
import * as actions from './actions';

type Screen = ReturnType<typeof getCurrentScreen>;

/** The programme says what is left to withdraw. */
function* refreshProgramme() {
  yield* put(getProgramme(yield* select(getHasReferralsV2)));
}

function* openReceipt(screen: Screen) {
  yield* call(refreshProgramme);
  yield* call(untilUnlocked);
  if (isInFront(screen)) {
    replaceScreen('CashRewardSucceeded');
  } else {
    showSuccessToast({title: translate('cash_rewards_screen.sent')});
  }
}

function* tellFailure(error: ApiError, screen: Screen) {
  let message = error.getMessage();
  if (isInDoubt(error)) {
    message = translate('cash_rewards_screen.unclear');
    // The old sum would suggest that nothing was withdrawn.
    yield* put(forgetProgramme());
  }
  yield* call(refreshProgramme);
  yield* call(untilUnlocked);
  if (isInFront(screen)) {
    yield* put(actions.setErrorMessage(message));
  } else {
    showAlert({title: message});
  }
}

function* withdraw(request: CashRewardRequest) {
  const screen = getCurrentScreen();
  try {
    const receipt = yield* apiSaga(processCashReward, request);
    yield* put(actions.setRewardSucceeded(receipt ?? {}));
  } catch (error) {
    yield* call(tellFailure, toApiError(error), screen);
    return;
  }
  yield* call(openReceipt, screen);
}

function* withdrawCashReward({payload: request}: ReturnType<typeof actions.withdrawReward>) {
  yield* put(actions.clearErrorMessage());
  yield* whileMarked(
    [actions.startBlockingNetworkRequest, actions.finishBlockingNetworkRequest],
    () => duringSession(() => withdraw(request)),
  );
}

export function* rewardSaga() {
  yield* takeLeading(actions.withdrawReward, withdrawCashReward);
}
