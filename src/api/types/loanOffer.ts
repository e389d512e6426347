import type {BadgeType, BadgeV2} from '#/api/types/badge';
import type {ServerAction} from '#/api/types/serverAction';

/** A plan for repaying a purchase or a loan. */
export interface PaymentOption {
  uuid: string;
  title: string;
  subtitle: string;
  tabInstallmentLabel: string;
  badgesV2?: BadgeV2[] | null;
  badgeType?: BadgeType | null;
  /** The number of instalments. 0 means that everything is paid at once. */
  installments: number;
  /** If this or `isAutopayRequired` is true, the user needs a debit card to confirm the loan. */
  isUpfrontPaymentRequired: boolean;
  isAutopayRequired: boolean;
}

/** A line in the list of a loan's costs. */
export interface BreakdownLine {
  label: string;
  value: string;
  strikeThroughLabel?: boolean;
  strikeThroughValue?: boolean;
  badgesV2?: BadgeV2[] | null;
  bluePillText?: string | null;
}

/** A payment in the schedule of a loan. */
export interface ScheduledPayment {
  labelTitle?: string | null;
  label: string;
  /** The old heading, shown crossed out next to `labelTitle`. */
  overriddenLabelTitle?: string | null;
  valueTitle?: string | null;
  value: string;
  badgeType?: BadgeType | null;
}

export interface LoanTerms {
  breakdownLabel?: string | null;
  breakdown: BreakdownLine[];
  scheduleLabel?: string | null;
  schedule: ScheduledPayment[];
  notes: string[];
}

/** A loan that the user hasn't confirmed yet. */
export interface LoanInfo extends LoanTerms {
  loanUuid: string;
  /** `payload` is the URL of the contract. */
  viewContractAction?: {label: string; payload: string} | null;
}

export interface CreateLoanResponse {
  loanInfo: LoanInfo;
}

/** An offer to pay several purchases in instalments. */
export interface BatchLoanInfo extends LoanTerms {
  contractsDetails?: {title: string; subtitle: string; action?: ServerAction | null}[];
}

export interface ConfirmationReference {
  reference: string;
}

/** The response after the user has confirmed a cash loan, or a loan for a bill. */
export interface LoanConfirmation {
  isFirstLoan: boolean;
  confirmationMessage: string;
  confirmationReference?: ConfirmationReference | null;
  amount: string;
  installments: number;
  firstDueDate: string;
}

/** The request for a loan that pays for an order, or for purchases with the app's own card. */
export interface CheckoutLoanRequest {
  checkoutToken: string;
  repaymentOptionUuid: string;
}

export interface LoanConfirmationRequest {
  loanUuid: string;
  /** The debit card for the payments. Missing if the plan requires none. */
  cardUuid?: string;
}
