import type {BadgeV2} from '#/api/types/badge';
import type {DeviceStateReport} from '#/api/types/deviceState';
import type {BillerInputType, Icon, Product} from '#/api/types/home';
import type {LoanConfirmation, PaymentOption} from '#/api/types/loanOffer';
import type {DisplayableAmount, DisplayValue, Money} from '#/api/types/money';
import type {ThreeDSecureDetails} from '#/api/types/payments';

export interface BillRequest {
  /** Identifies the request. The app generates a new uuid for each one. */
  uuid: string;
  productUuid: string;
  accountId: string;
  inputType: BillerInputType;
}

export interface Bill {
  uuid: string;
  currencyCode: string;
  balance?: DisplayableAmount | null;
  supportsPartialPayment?: boolean;
  canCheckBalance?: boolean;
  availableAmounts?: DisplayableAmount[] | null;
  singleAvailableAmount?: Money | null;
  skipAvailableAmountSelection?: boolean;
  isQuantitySelectionAvailable?: boolean;
  details?: string[] | null;
}

export interface BillPaymentOption extends PaymentOption {
  /** If present, the user has to confirm the option in a dialog with these texts. */
  confirmationContainer?: {
    description: string;
    confirmationLabel: string;
    cancellationLabel: string;
  } | null;
}

export interface BillPaymentOptions {
  paymentOptions: BillPaymentOption[];
  /** Present if the user first chooses between paying now and paying later. */
  paymentTypeSelectionContainer?: {
    payLaterContainer: {title: string; subtitle: string};
    payNowContainer: {title: string; subtitle: string; badges?: BadgeV2[] | null};
    payNowOption?: BillPaymentOption | null;
  } | null;
}

export interface BillPayLoanRequest {
  billUuid: string;
  loanSessionUuid: string;
  repaymentOptionUuid: string;
  amount: Money;
  quantity: number;
  deviceStateRequest: DeviceStateReport | null;
}

export interface BillPayLoanConfirmation extends LoanConfirmation {
  beneficiaryAccountId: string;
  /** Present when the card's bank wants the user to confirm the payment. */
  threeDSecureDetails?: ThreeDSecureDetails | null;
}

export interface BillPaymentRequest {
  uuid: string;
  amount: Money;
}

export interface BillPaymentConfirmation {
  confirmationMessage: string;
}

export interface AvailableBiller extends Product {
  thumbnail: Icon;
  category: {displayName: string};
}

export interface AvailableBillers {
  billerProducts: AvailableBiller[];
}

export interface BillPayReminderRequest {
  billerProductUuid: string;
  accountId: string;
  accountIdType: BillerInputType;
  /** The loan with which the user has just paid a bill. Null if the user adds the reminder without paying. */
  billPayFlowLoanUuid: string | null;
}

/** A biller whose bills the user wants to be reminded of. */
export interface BillerProductToRemind {
  uuid: string;
  accountId: string;
  billerProduct: {title: string; thumbnail: Icon; product: Product};
}

export interface BillPayReminders {
  billerProductsToRemind: BillerProductToRemind[];
}

export interface BillToPay {
  status: 'CREATED' | 'PROCESSING' | 'PAID';
  dueAt?: string | null;
  paidAt?: string | null;
  dueAtFormatted?: string | null;
  paidAtFormatted?: string | null;
  formattedAmount: DisplayValue;
  bill: Bill;
  billerProductToRemind: BillerProductToRemind;
  /** Missing until the bill has been paid through the app. */
  billPayment?: {uuid: string; createdAtFormatted: string; transactionId: string} | null;
}

export interface BillsToPay {
  billsToPay: BillToPay[];
}
