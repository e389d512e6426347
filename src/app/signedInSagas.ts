import {marketplaceInteractionSaga} from '#/app/analytics/marketplaceInteractionSaga';
import {pendingOperationsSaga} from '#/credit/pending-operations/saga';
import {repaymentSaga, watchGetNextTransactionPage} from '#/credit/saga';
import {appRatingSaga} from '#/features/account/app-rating/saga';
import {emailEditSaga} from '#/features/account/email-edit/saga';
import {phoneUpdateSaga} from '#/features/account/phone-update/saga';
import {accountSaga} from '#/features/account/saga';
import {vipPlusSaga} from '#/features/account/vip-plus/saga';
import {billPayHubSaga} from '#/features/bill-pay/hub/saga';
import {billPaymentSaga} from '#/features/bill-pay/saga';
import {deepLinkSaga} from '#/features/home/deep-links/saga';
import {inboxSaga} from '#/features/home/inbox/saga';
import {homeSectionsSaga} from '#/features/home/saga';
import {navigateToSearchableProductSaga, searchSaga} from '#/features/home/search/saga';
import {watchServerDrivenCtaClick} from '#/features/home/server-actions/saga';
import {ottSaga} from '#/features/in-store/ott/saga';
import {preAuthCardSaga} from '#/features/in-store/pre-auth-card/saga';
import {marketplaceHomeSaga} from '#/features/marketplace/homeSaga';
import {marketplaceCheckoutSaga} from '#/features/marketplace/saga';
import {rewardSaga} from '#/features/referrals/rewards/saga';
import {referralSaga} from '#/features/referrals/saga';
import {directLoanSaga} from '#/features/repayment/direct-loan/saga';
import {lateFeeProtectionSaga} from '#/features/repayment/late-fee-protection/saga';
import {loanRefinancingSaga} from '#/features/repayment/refinancing/saga';
import {useEverywhereSaga} from '#/features/use-everywhere/saga';
import {transactionBlockingActionSaga} from '#/session/transaction-blocking/saga';
import {watchPutPin} from '#/session/update-pin/saga';
import {refetchStaleRecordsSaga} from './refetchStaleRecords';

/** The sagas for logged-in users. If several sagas handle the same action, they run in this order. */
export const signedInSagas: (() => Generator)[] = [
  accountSaga,
  appRatingSaga,
  emailEditSaga,
  billPaymentSaga,
  watchGetNextTransactionPage,
  watchPutPin,
  watchServerDrivenCtaClick,
  directLoanSaga,
  repaymentSaga,
  inboxSaga,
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
  pendingOperationsSaga,
  refetchStaleRecordsSaga,
];
