import type {PayloadAction} from '@reduxjs/toolkit';
import {apiSaga, requireResponse} from '#/api/requests';
import * as api from '#/api/vipPlus';
import {invalidateAfter} from '#/core/cachedRecords';
import {all, put, select, takeLeading} from '#/core/effects';
import {closeForm, isInFront, navigate, openBelowNextScreen} from '#/core/navigation';
import {showSuccessToast} from '#/core/toasts';
import {unlessLeft} from '#/core/untilScreenLeft';
import {confirmLoan, requestLoanOffer} from '#/credit/pending-operations/loans';
import {getDeviceState} from '#/features/onboarding/selectors';
import {translate} from '#/localisation/i18n';
import {randomUuid} from '#/platform/randomUuid';
import {showAlert} from '#/platform/showAlert';
import {carryOut} from '#/session/carryOut';
import * as actions from './actions';

/** All purchases of VIP Plus have this subject, so that only one at a time can be unconfirmed. */
const SUBJECT = 'vip-plus';

function* createVipPlusLoanHandler() {
  yield* carryOut({loadingFlag: actions.setIsLoading}, function* () {
    const deviceStateRequest = yield* select(getDeviceState);
    const request = {loanSessionUuid: randomUuid(), deviceStateRequest};
    const response = yield* unlessLeft(() =>
      requestLoanOffer(SUBJECT, api.createVipPlusLoan, request),
    );
    if (response) {
      yield* put(actions.setCreateLoanResponse(response.loanInfo));
      navigate({routeName: 'VipPlusCreateLoan'});
    }
  });
}

/**
 * Opens the success screen on top of the account tab. Going back then skips the offer, so that the user can't
 * confirm it again.
 */
function openSuccess() {
  openBelowNextScreen('Account');
  navigate({routeName: 'VipPlusSuccess'});
}

function* confirmLoanVipPlusHandler({
  payload: loanUuid,
}: ReturnType<typeof actions.confirmVipPlusLoanAction>) {
  yield* carryOut({loadingFlag: actions.setIsLoading}, function* (form) {
    const loan = {
      id: loanUuid,
      subject: SUBJECT,
      title: translate('account_settings_vip_plus'),
      closeForm: () => closeForm(form),
    };
    const response = yield* confirmLoan(loan, () =>
      requireResponse(api.confirmVipPlusLoan, loanUuid),
    );
    if (response) {
      yield* put(actions.setConfirmLoanResponse(response));
      if (isInFront(form)) {
        openSuccess();
      } else {
        showSuccessToast({title: response.title, text: response.subtitle});
      }
    }
  });
}

const showCancellationAlert = () =>
  showAlert({
    title: translate('vip_plus_subscription_cancel_confirmation_alert_label'),
    message: translate('vip_plus_subscription_cancel_confirmation_alert_value'),
  });

function* changeAutoRenew(action: PayloadAction<string>) {
  const isCancelled = actions.disableVipPlusSubscriptionAutoRenewAction.match(action);
  const operation = isCancelled
    ? api.disableVipPlusSubscriptionAutoRenew
    : api.enableVipPlusSubscriptionAutoRenew;
  yield* carryOut({loadingFlag: actions.setIsLoading}, function* () {
    yield* invalidateAfter(['bootstrap'], () => apiSaga(operation, action.payload));
    if (isCancelled) {
      showCancellationAlert();
    }
  });
}

/**
 * Handles the subscription to VIP Plus. A small loan pays for it, and the subscription renews automatically
 * until the user cancels it.
 */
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
