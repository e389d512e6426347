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
  /** 0 where everything is paid at once. */
  installments: number;
  /** Either of these two asks for a debit card before the loan is confirmed. */
  isUpfrontPaymentRequired: boolean;
  isAutopayRequired: boolean;
}

/** What a part of a loan costs. */
export interface BreakdownLine {
  label: string;
  value: string;
  strikeThroughLabel?: boolean;
  strikeThroughValue?: boolean;
  badgesV2?: BadgeV2[] | null;
  bluePillText?: string | null;
}

/** A payment to come. */
export interface ScheduledPayment {
  labelTitle?: string | null;
  label: string;
  /** The heading that `labelTitle` replaces. */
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

/** A loan that was made and awaits its confirmation. */
export interface LoanInfo extends LoanTerms {
  loanUuid: string;
  /** The payload is the address of the contract. */
  viewContractAction?: {label: string; payload: string} | null;
}

export interface CreateLoanResponse {
  loanInfo: LoanInfo;
}

/** The loans that finance several purchases at once. */
export interface BatchLoanInfo extends LoanTerms {
  contractsDetails?: {title: string; subtitle: string; action?: ServerAction | null}[];
}

export interface ConfirmationReference {
  reference: string;
}

/** What the back end says about a cash loan, or a loan for a bill, once it is confirmed. */
export interface LoanConfirmation {
  isFirstLoan: boolean;
  confirmationMessage: string;
  confirmationReference?: ConfirmationReference | null;
  amount: string;
  installments: number;
  firstDueDate: string;
}

/** What finances the purchases of one order or card transaction. */
export interface CheckoutLoanRequest {
  checkoutToken: string;
  repaymentOptionUuid: string;
}

export interface LoanConfirmationRequest {
  loanUuid: string;
  /** Only for a plan that asks for a debit card. */
  cardUuid?: string;
}
