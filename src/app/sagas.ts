import {homeSectionsSaga} from '#/features/home/saga';
import {ottSaga} from '#/features/in-store/saga';
import {
  watchConfirmVerificationCode,
  watchCreateVerificationCode,
} from '#/features/onboarding/phone-verification/saga';
import {signupFlow} from '#/features/onboarding/sign-up/saga';
import {accountLimitSaga} from '#/session/account-limit/saga';
import {credentialsSaga} from '#/session/auth/saga';
import {watchBootstrap, watchStartPollingBootstrap} from '#/session/bootstrap/saga';
import {watchEnteredPin} from '#/session/pin-lock/saga';
import {watchLogin} from '#/session/pin-login/saga';
import {startupTasksSaga} from '#/session/startupTasks';

/** The sagas of the app. Where several wait for the same action, they answer in this order. */
export const sagas: (() => Generator)[] = [
  accountLimitSaga,
  credentialsSaga,
  signupFlow,
  startupTasksSaga,
  watchBootstrap,
  watchConfirmVerificationCode,
  watchCreateVerificationCode,
  watchEnteredPin,
  watchLogin,
  watchStartPollingBootstrap,
  homeSectionsSaga,
  ottSaga,
];
