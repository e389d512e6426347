import type {PayloadAction} from '@reduxjs/toolkit';
import {apiSaga, executeWhileMarked, requireAnswer, requireMembers} from '#/api/requests';
import * as api from '#/api/vipPlus';
import {all, call, put, race, select, takeLeading} from '#/core/effects';
import {navigate} from '#/core/navigation';
import {screenIsLeft} from '#/core/screenIsLeft';
import {askForLoan, noteDoubt} from '#/credit/loanInDoubt';
import {refreshCredit} from '#/credit/refreshCredit';
import {getDeviceState} from '#/features/onboarding/selectors';
import {translate} from '#/localisation/i18n';
import {randomUuid} from '#/platform/randomUuid';
import {showAlert} from '#/platform/showAlert';
import {bootstrap} from '#/session/bootstrap/saga';
import {duringSession} from '#/session/duringSession';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';
import * as actions from './actions';

function* createVipPlusLoanHandler() {
  yield* executeWhileMarked(actions.setIsLoading, function* () {
    const deviceStateRequest = yield* select(getDeviceState);
    const request = {loanSessionUuid: randomUuid(), deviceStateRequest};
    const {answer} = yield* race({
      answer: askForLoan(api.createVipPlusLoan, request),
      hasLeft: call(screenIsLeft),
    });
    if (answer) {
      yield* put(actions.setCreateLoanResponse(requireMembers(answer, 'loanInfo').loanInfo));
      navigate({routeName: 'VipPlusCreateLoan'});
    }
  });
}

/** Going back must lead to the account, not to an offer that could be confirmed again. */
function openSuccess() {
  navigate({routeName: 'Account'});
  navigate({routeName: 'VipPlusSuccess'});
}

function* confirmLoanVipPlusHandler({
  payload: loanUuid,
}: ReturnType<typeof actions.confirmVipPlusLoanAction>) {
  const buy = function* () {
    const answer = yield* noteDoubt(loanUuid, function* () {
      return requireMembers(yield* requireAnswer(api.confirmVipPlusLoan, loanUuid), 'title');
    });
    yield* put(actions.setConfirmLoanResponse(answer));
    yield* call(untilUnlocked);
    openSuccess();
    yield* call(refreshCredit);
  };
  yield* executeWhileMarked(actions.setIsLoading, () => duringSession(buy));
}

const tellOfCancellation = () =>
  showAlert({
    title: translate('vip_plus_subscription_cancel_confirmation_alert_label'),
    message: translate('vip_plus_subscription_cancel_confirmation_alert_value'),
  });

/** Stays busy until the subscription is shown as it has become. */
function* changeAutoRenew(action: PayloadAction<string>) {
  const isCancelled = actions.disableVipPlusSubscriptionAutoRenewAction.match(action);
  yield* executeWhileMarked(actions.setIsLoading, function* () {
    const operation = isCancelled
      ? api.disableVipPlusSubscriptionAutoRenew
      : api.enableVipPlusSubscriptionAutoRenew;
    yield* apiSaga(operation, action.payload);
    if (isCancelled) {
      tellOfCancellation();
    }
    yield* call(bootstrap);
  });
}

/** The ZUZ Evuz subscription: a small loan pays for it, and it renews itself unless that is stopped. */
export function* vipPlusSaga() {
  yield* all([
    takeLeading(actions.createVipPlusLoanAction, createVipPlusLoanHandler),
    takeLeading(actions.confirmVipPlusLoanAction, confirmLoanVipPlusHandler),
    takeLeading(
      [
        actions.enableVipPlusSubscriptionAutoRenewAction,
        actions.disableVipPlusSubscriptionAutoRenewAction,
      ],
      changeAutoRenew,
    ),
  ]);
}
