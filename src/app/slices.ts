import type {Reducer} from '@reduxjs/toolkit';
import {cachedRecordsReducer} from '#/core/cachedRecords';
import type {RootState} from '#/core/state';
import {pendingOperationsReducer} from '#/credit/pending-operations/pendingOperations';
import {signedPurchasesReducer} from '#/credit/pending-operations/signedPurchases';
import {repaymentReducer} from '#/credit/reducer';
import {appRatingReducer} from '#/features/account/app-rating/reducer';
import {emailEditReducer} from '#/features/account/email-edit/reducer';
import {personalInfoReducer} from '#/features/account/personal-info/reducer';
import {accountReducer} from '#/features/account/reducer';
import {vipPlusReducer} from '#/features/account/vip-plus/reducer';
import {addressReducer} from '#/features/addresses/reducer';
import {billPayHubReducer} from '#/features/bill-pay/hub/reducer';
import {billPaymentReducer} from '#/features/bill-pay/reducer';
import {deeplinksReducer} from '#/features/home/deep-links/reducer';
import {inboxReducer} from '#/features/home/inbox/reducer';
import {homeScreenReducer} from '#/features/home/reducer';
import {searchReducer} from '#/features/home/search/reducer';
import {directIntegrationReducer} from '#/features/in-store/ott/directIntegrationReducer';
import {ottReducer} from '#/features/in-store/ott/reducer';
import {preAuthCardReducer} from '#/features/in-store/pre-auth-card/reducer';
import {marketplaceHomeReducer} from '#/features/marketplace/homeReducer';
import {marketPlaceProductsReducer} from '#/features/marketplace/productsReducer';
import {marketplaceReducer} from '#/features/marketplace/reducer';
import {accountRecoveryCardReducer} from '#/features/onboarding/account-recovery/cardReducer';
import {accountRecoveryPinReducer} from '#/features/onboarding/account-recovery/pinReducer';
import {accountRecoveryReducer} from '#/features/onboarding/account-recovery/reducer';
import {kycReducer} from '#/features/onboarding/identity-verification/reducer';
import {mobileVerificationReducer} from '#/features/onboarding/phone-verification/reducer';
import {pinLoginReducer} from '#/features/onboarding/pin-login/reducer';
import {signupReducer} from '#/features/onboarding/sign-up/reducer';
import {referralReducer} from '#/features/referrals/reducer';
import {rewardReducer} from '#/features/referrals/rewards/reducer';
import {directLoanReducer} from '#/features/repayment/direct-loan/reducer';
import {lateFeeProtectionReducer} from '#/features/repayment/late-fee-protection/reducer';
import {loanRefinancingReducer} from '#/features/repayment/refinancing/reducer';
import {useEverywhereReducer} from '#/features/use-everywhere/reducer';
import {accountLimitReducer} from '#/session/account-limit/reducer';
import {authReducer} from '#/session/auth/reducer';
import {bootstrapReducer} from '#/session/bootstrap/reducer';
import {forceUpgradeReducer} from '#/session/force-upgrade/reducer';
import {fraudReducer} from '#/session/fraud/reducer';
import {lockScreenReducer} from '#/session/pin-lock/reducer';
import {onboardingReducer} from '#/session/signed-out/reducer';
import {transactionBlockingActionReducer} from '#/session/transaction-blocking/reducer';
import {updatePinReducer} from '#/session/update-pin/reducer';

export const slices: {[Name in keyof RootState]: Reducer<RootState[Name]>} = {
  accountLimit: accountLimitReducer,
  account: accountReducer,
  accountRecovery: accountRecoveryReducer,
  accountRecoveryCard: accountRecoveryCardReducer,
  accountRecoveryPin: accountRecoveryPinReducer,
  appRating: appRatingReducer,
  auth: authReducer,
  billPayment: billPaymentReducer,
  bootstrap: bootstrapReducer,
  emailEdit: emailEditReducer,
  forceUpgrade: forceUpgradeReducer,
  fraud: fraudReducer,
  lockScreen: lockScreenReducer,
  mobileVerification: mobileVerificationReducer,
  onboarding: onboardingReducer,
  personalInfo: personalInfoReducer,
  pinLogin: pinLoginReducer,
  signup: signupReducer,
  updatePin: updatePinReducer,
  directLoan: directLoanReducer,
  directIntegration: directIntegrationReducer,
  repayment: repaymentReducer,
  referral: referralReducer,
  reward: rewardReducer,
  inbox: inboxReducer,
  kyc: kycReducer,
  ott: ottReducer,
  deeplinks: deeplinksReducer,
  homeScreen: homeScreenReducer,
  lateFeeProtection: lateFeeProtectionReducer,
  useEverywhere: useEverywhereReducer,
  transactionBlockingAction: transactionBlockingActionReducer,
  preAuthCard: preAuthCardReducer,
  vipPlus: vipPlusReducer,
  billPayHub: billPayHubReducer,
  marketplace: marketplaceReducer,
  marketPlaceProducts: marketPlaceProductsReducer,
  search: searchReducer,
  loanRefinancing: loanRefinancingReducer,
  marketplaceHome: marketplaceHomeReducer,
  address: addressReducer,
  pendingOperations: pendingOperationsReducer,
  signedPurchases: signedPurchasesReducer,
  cachedRecords: cachedRecordsReducer,
};
