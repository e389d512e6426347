import {marketplaceInteractionSaga} from '#/app/analytics/marketplaceInteractionSaga';
import {
  analyticsMessagingSaga,
  watchSetFirebaseUserProperties,
  watchSetSiftUserProperties,
} from '#/app/analytics/saga';
import {addressSaga} from '#/features/account/addresses/saga';
import {appRatingSaga} from '#/features/account/app-rating/saga';
import {emailEditSaga} from '#/features/account/email-edit/saga';
import {phoneUpdateSaga} from '#/features/account/phone-update/saga';
import {accountSaga} from '#/features/account/saga';
import {watchPutPin} from '#/features/account/update-pin/saga';
import {vipPlusSaga} from '#/features/account/vip-plus/saga';
import {billPayHubSaga} from '#/features/bill-pay/hub/saga';
import {billPaymentSaga} from '#/features/bill-pay/saga';
import {branchLinkSaga, deepLinkSaga} from '#/features/home/deep-links/saga';
import {inboxSaga} from '#/features/home/inbox/saga';
import {homeSectionsSaga} from '#/features/home/saga';
import {navigateToSearchableProductSaga, searchSaga} from '#/features/home/search/saga';
import {watchServerDrivenCtaClick} from '#/features/home/server-actions/saga';
import {ottSaga} from '#/features/in-store/ott/saga';
import {preAuthCardSaga} from '#/features/in-store/pre-auth-card/saga';
import {marketplaceHomeSaga} from '#/features/marketplace/homeSaga';
import {marketplaceCheckoutSaga} from '#/features/marketplace/saga';
import {accountRecoverySaga} from '#/features/onboarding/account-recovery/saga';
import {kycSagas} from '#/features/onboarding/identity-verification/saga';
import {
  watchConfirmVerificationCode,
  watchCreateVerificationCode,
} from '#/features/onboarding/phone-verification/saga';
import {watchLogin} from '#/features/onboarding/pin-login/saga';
import {signupFlow} from '#/features/onboarding/sign-up/saga';
import {watchSignupFlowCompleted} from '#/features/onboarding/sign-up/signupRequest';
import {rewardSaga} from '#/features/referrals/rewards/saga';
import {referralSaga} from '#/features/referrals/saga';
import {directLoanSaga} from '#/features/repayment/direct-loan/saga';
import {lateFeeProtectionSaga} from '#/features/repayment/late-fee-protection/saga';
import {loanRefinancingSaga} from '#/features/repayment/refinancing/saga';
import {repaymentSaga} from '#/features/repayment/saga';
import {useEverywhereSaga} from '#/features/use-everywhere/saga';
import {accountLimitSaga} from '#/session/account-limit/saga';
import {credentialsSaga} from '#/session/auth/saga';
import {watchBootstrap, watchStartPollingBootstrap} from '#/session/bootstrap/saga';
import {deviceLocationSaga, watchStartPollingDeviceState} from '#/session/device-state/saga';
import {watchEnteredPin} from '#/session/pin-lock/saga';
import {startupTasksSaga} from '#/session/startupTasks';
import {transactionBlockingActionSaga} from '#/session/transaction-blocking/saga';

/** The sagas of the app. Where several wait for the same action, they answer in this order. */
export const sagas: (() => Generator)[] = [
  accountLimitSaga,
  accountRecoverySaga,
  accountSaga,
  appRatingSaga,
  credentialsSaga,
  branchLinkSaga,
  emailEditSaga,
  analyticsMessagingSaga,
  billPaymentSaga,
  signupFlow,
  startupTasksSaga,
  watchBootstrap,
  watchConfirmVerificationCode,
  watchCreateVerificationCode,
  watchEnteredPin,
  watchLogin,
  watchPutPin,
  watchServerDrivenCtaClick,
  watchSetFirebaseUserProperties,
  watchSetSiftUserProperties,
  watchSignupFlowCompleted,
  watchStartPollingBootstrap,
  watchStartPollingDeviceState,
  deviceLocationSaga,
  directLoanSaga,
  repaymentSaga,
  inboxSaga,
  kycSagas,
  homeSectionsSaga,
  referralSaga,
  ottSaga,
  deepLinkSaga,
  lateFeeProtectionSaga,
  useEverywhereSaga,
  transactionBlockingActionSaga,
  preAuthCardSaga,
  phoneUpdateSaga,
  vipPlusSaga,
  billPayHubSaga,
  marketplaceCheckoutSaga,
  searchSaga,
  navigateToSearchableProductSaga,
  loanRefinancingSaga,
  marketplaceInteractionSaga,
  marketplaceHomeSaga,
  rewardSaga,
  addressSaga,
];
