import type {AddressMX} from '#/api/types/address';
import type {PromotionBanner, ServerBanner, ServerNotice} from '#/api/types/banner';
import type {DisplayValue, Money} from '#/api/types/money';
import type {PaidLoan} from '#/api/types/payments';
import type {LoanApplicationState} from '#/api/types/session';
import type {VipPlusContainer, VipPlusDetails} from '#/api/types/vipPlus';
import type {AppTheme} from '#/theme/theme';

export interface CreditBalancePart {
  available: Money & DisplayValue;
}

type UserStatus = 'VIP' | 'QUEST' | 'DEFAULT' | 'VIP_PLUS';

export interface VerificationStep {
  type: 'ID' | 'CARD';
  isComplete: boolean;
  index: number;
}

/** A refund to a one-time card, and the loans that it can be used for. */
export interface UnassignedRefundContainer {
  /** The refund's uuid. */
  key: string;
  title: string;
  subtitle: string;
  amount: DisplayValue;
  unassignedRefundLoans: {ctaLabel: string; loanDetails: PaidLoan}[];
}

export interface DueDateTimer {
  description: string;
  dueDate: string;
}

/** The user's data, and what the app may show to this user. Any property may be missing. */
export interface BootstrapPayload {
  user?: {uuid: string; admin?: boolean};
  userProfile?: {
    displayName?: string;
    hasReferrals?: boolean;
    hasReferralsV2?: boolean;
    isInWaitlistReferralsProgram?: boolean;
    address?: {addressMX?: AddressMX | null} | null;
  };
  applicationState?: ServerNotice & {
    state?: LoanApplicationState;
    isRejected?: boolean;
    isWaitlisted?: boolean;
    isRejectedButCanUsePayNow?: boolean;
    failedIdVerificationAttempts?: number;
    signupInflectionUnderwriting?: number;
  };
  experiments?: {key: string; value?: string}[];
  showUseEverywhereTab?: boolean;
  showMarketplaceTab?: boolean;
  hasStreaks?: boolean;
  duePayment?: {isOverdue: boolean} | null;
  inAppNotification?: {uuid: string; contentUrl: string} | null;
  creditBalance?: {
    total?: CreditBalancePart;
    marketplace?: CreditBalancePart;
    directLoan?: CreditBalancePart;
    isDirectLoanDisabled?: boolean;
    directLoanDisabledReason?: string;
  };
  paymentWarning?: ServerNotice | null;
  accountBanner?: ServerBanner | null;
  interventionState?: {intervention?: string; title?: string; body?: string} | null;
  dueDateTimer?: DueDateTimer | null;
  promptForInAppReview?: boolean | null;
  hasInboxNotifications?: boolean;
  suggestedBillers?: Record<string, unknown>[];
  userStatus?: UserStatus;
  appTheme?: AppTheme | null;
  unassignedRefundsWarning?: {
    unassignedRefundContainers?: UnassignedRefundContainer[];
    banner?: ServerBanner | null;
  } | null;
  webSignup?: boolean;
  /** The screen on which the user can continue a purchase that was started before the signup. */
  postMarketplaceSignupPath?: {navigateTo?: {productHandle?: string; screen?: string}} | null;
  vipPlusDetails?: VipPlusDetails | null;
  vipPlusContainer?: VipPlusContainer | null;
  verificationSteps?: VerificationStep[];
  pinHash?: string;
  needsAttentionBadge?: string[];
  repaymentTabBanner?: ServerBanner | null;
  directLoanPromotionBanners?: PromotionBanner[];
  recentlyUsedSpeiAccountNumbers?: string[];
}
