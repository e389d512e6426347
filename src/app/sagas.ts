import {
  analyticsMessagingSaga,
  watchSetFirebaseUserProperties,
  watchSetSiftUserProperties,
} from '#/app/analytics/saga';
import {addressSaga} from '#/features/addresses/saga';
import {branchLinkSaga} from '#/features/home/deep-links/attributionSaga';
import {accountRecoverySaga} from '#/features/onboarding/account-recovery/saga';
import {kycSagas} from '#/features/onboarding/identity-verification/saga';
import {
  watchConfirmVerificationCode,
  watchCreateVerificationCode,
} from '#/features/onboarding/phone-verification/saga';
import {watchLogin} from '#/features/onboarding/pin-login/saga';
import {signupFlow} from '#/features/onboarding/sign-up/saga';
import {watchSignupFlowCompleted} from '#/features/onboarding/sign-up/signupRequest';
import {accountLimitSaga} from '#/session/account-limit/saga';
import {credentialsSaga} from '#/session/auth/saga';
import {watchBootstrap, watchStartPollingBootstrap} from '#/session/bootstrap/saga';
import {deviceLocationSaga, watchStartPollingDeviceState} from '#/session/device-state/saga';
import {watchEnteredPin} from '#/session/pin-lock/saga';
import {startupTasksSaga} from '#/session/startupTasks';

/**
 * The sagas that run from the start of the app. `signedInSagas.ts` lists those that are loaded later. If
 * several sagas handle the same action, they run in this order.
 */
export const sagas: (() => Generator)[] = [
  accountLimitSaga,
  accountRecoverySaga,
  credentialsSaga,
  branchLinkSaga,
  analyticsMessagingSaga,
  signupFlow,
  startupTasksSaga,
  watchBootstrap,
  watchConfirmVerificationCode,
  watchCreateVerificationCode,
  watchEnteredPin,
  watchLogin,
  watchSetFirebaseUserProperties,
  watchSetSiftUserProperties,
  watchSignupFlowCompleted,
  watchStartPollingBootstrap,
  watchStartPollingDeviceState,
  deviceLocationSaga,
  kycSagas,
  addressSaga,
];
