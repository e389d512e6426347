import type {LoanApplicationState} from '#/api/types/session';
import type {Money} from '#/api/types/money';


export interface AppTheme {
  uuid: string;
  colors: {start: string; end: string};
  name: string;
  title: string;
  startPosition: {x: number; y: number};
  endPosition: {x: number; y: number};
  iconNames: {ios: string; android: string};
  /** Takes the place of `colors.start` as the accent colour. */
  tint?: string;
}

/** A card with a title, a text and a button whose meaning the back end decides. */
export interface ServerNotice {
  title?: string;
  description?: string;
  actionLabel?: string;
  actionType?: string;
}

export interface CreditBalancePart {
  available: Money & {displayValue: string};
}

export interface VerificationStep {
  type: 'ID' | 'CARD';
  isComplete: boolean;
  index: number;
}

/** The back end's summary of the person and of what the app may show. Any member may be absent. */
export interface BootstrapPayload {
  user?: {uuid: string; admin?: boolean};
  userProfile?: {
    displayName?: string;
    hasReferrals?: boolean;
    hasReferralsV2?: boolean;
    isInWaitlistReferralsProgram?: boolean;
    address?: {addressMX?: Record<string, unknown>};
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
  accountBanner?: (ServerNotice & {bannerType?: string}) | null;
  interventionState?: {intervention?: string; title?: string; body?: string} | null;
  dueDateTimer?: Record<string, unknown> | null;
  promptForInAppReview?: boolean | null;
  hasInboxNotifications?: boolean;
  suggestedBillers?: Record<string, unknown>[];
  userStatus?: 'VIP' | 'QUEST' | 'DEFAULT' | 'VIP_PLUS';
  appTheme?: AppTheme | null;
  unassignedRefundsWarning?: {
    unassignedRefundContainers?: Record<string, unknown>[];
    banner?: Record<string, unknown>;
  } | null;
  webSignup?: boolean;
  postMarketplaceSignupPath?: {navigateTo?: string} | null;
  vipPlusDetails?: ServerNotice | null;
  vipPlusContainer?: Record<string, unknown>;
  verificationSteps?: VerificationStep[];
  pinHash?: string;
  needsAttentionBadge?: string[];
  repaymentTabBanner?: Record<string, unknown> | null;
  directLoanPromotionBanners?: Record<string, unknown>[];
  recentlyUsedSpeiAccountNumbers?: Record<string, unknown>[];
}


