import type {DeviceStateReport} from '#/api/types/deviceState';
import type {VirtualCard} from '#/api/types/inStore';
import type {
  ConfirmationReference,
  CreateLoanResponse,
  LoanInfo,
  PaymentOption,
} from '#/api/types/loanOffer';
import type {
  DisplayableAmount,
  DisplayValue,
  LabelledText,
  LabelValuePair,
} from '#/api/types/money';

export interface LoanSummary {
  loanUuid: string;
  productName: string;
  /** Present if the loan paid for an order in the marketplace. */
  marketplaceCartId?: string | null;
  originationDate: string;
  reference?: string | null;
  isOverdue: boolean;
  isProcessing: boolean;
}

export interface LoanList {
  upcomingLoans: LoanSummary[];
}

/** A small picture on a coloured background. */
export interface AppProductIcon {
  iconUrl: string;
  iconHex: string;
}

export interface LoanOverview {
  title: string;
  dateValue: string;
  appProductIcon?: AppProductIcon | null;
  /** "ACTIVE", "PAID" or "PAUSED". The app shows any other text unchanged. */
  loanStatus: string;
  isOverdue: boolean;
  isProcessing: boolean;
  wasPaidWithRefinancingPlan?: boolean;
  processingLabel?: string | null;
  amountValue?: string | null;
  amount: LabelValuePair;
  feesAndTaxes: LabelValuePair;
  balance: LabelValuePair;
  /** The repaid share of the loan, from 0 to 1. */
  repaymentPercentage: number;
  lateInterestBadge?: {title: string; subtitle: string} | null;
  marketplaceCartId?: string | null;
  /** The debit card that repays the loan. */
  cardDetails?: {uuid: string; lastFour: string; brand: string} | null;
  /** The one-time card that the purchase was made with. */
  virtualCardDetails?: VirtualCard | null;
  refinancedLoans?: LoanList | null;
}

export interface ScheduledInstallment {
  key: string;
  date: LabelledText;
  amountDue: LabelValuePair;
  isPaid: boolean;
  isProcessing: boolean;
  isOverdue: boolean;
}

/** The fees for a late payment. */
export interface LateFeeContainer {
  description: string;
  explainer: string;
  lateFeeCheckpoints: {amount: DisplayValue; description: string}[];
}

export interface LoanDetails {
  overview: LoanOverview;
  paymentSchedule: {payments: ScheduledInstallment[]};
  confirmationReference?: ConfirmationReference | null;
  lateFeeContainer?: LateFeeContainer | null;
  /** The contract as plain text. */
  contractContainer?: {contractText?: string | null} | null;
}

export interface LoanContractUrl {
  url: string;
}

export interface DirectLoanOptions {
  availableAmounts: {amount: DisplayableAmount; repaymentOptions: PaymentOption[]}[];
}

export interface DirectLoanRequest {
  loanSessionUuid: string;
  repaymentOptionUuid: string;
  /** The CLABE of the account that receives the money. */
  recipientKey: string;
  deviceStateRequest: DeviceStateReport | null;
}

/** A cash loan that the user hasn't confirmed yet. */
export interface CashLoan extends CreateLoanResponse {
  /** The original JSON of the loan. The confirmation sends it back without the app's default values. */
  responseText: string;
}

export interface RefinancingPlanOptions {
  originalAmountDisplay?: string | null;
  discountAmountDisplay?: string | null;
  /** The discount as a fraction: 0.25 means 25% off. */
  discount?: number | null;
  paymentOptions?: PaymentOption[] | null;
}

export interface RefinancingPlanRequest {
  repaymentOptionUuid: string;
  deviceStateRequest: DeviceStateReport | null;
}

export interface RefinancingPlan {
  fullUserName: string;
  totalLoanAmount: string;
  formattedDiscountPercentage?: string | null;
  loanPreview: LoanInfo;
}

export interface RefinancingConfirmation {
  amountDisplay: string;
  installmentsDisplay: string;
  firstDueDateDisplay: string;
}
