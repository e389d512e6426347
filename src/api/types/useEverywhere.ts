import type {AddressMX} from '#/api/types/address';
import type {CardAddress} from '#/api/types/inStore';
import type {BatchLoanInfo, PaymentOption} from '#/api/types/loanOffer';
import type {LateFeeContainer} from '#/api/types/loans';
import type {
  DisplayableAmount,
  DisplayValue,
  LabelledText,
  LabelValuePair,
  Money,
} from '#/api/types/money';
import type {ServerAction} from '#/api/types/serverAction';

export interface UseEverywhereContractDetails {
  isAlreadySigned: boolean;
  /** The URL of the contract, a PDF. */
  contractUrl: string;
}

export interface MaskedValue {
  mask: string;
  value: string;
}

export interface UseEverywhereCard {
  /** The card's uuid. */
  key: string;
  cardNumber: MaskedValue;
  validDate: MaskedValue;
  cvv2: MaskedValue;
  name: string;
  isLocked: boolean;
  /** Whether the back end has registered the card as added to a phone's wallet. */
  isTokenized: boolean;
  /** The PIN of a physical card. Virtual cards have none. */
  pin?: string | null;
  address?: CardAddress | null;
}

export interface CardShippingInfo {
  action: ServerAction;
  estimatedDeliveryDate: LabelledText;
  statusDescription: {value: string};
  address: {label: string; value: {line1: string; line2: string; line3: string; line4: string}};
  trackingNumber?: LabelledText | null;
}

export interface PositiveBalanceContainer {
  amount: {label: string; value: Pick<DisplayableAmount, 'display'>};
  cta: ServerAction;
}

export interface UseEverywhereDetails {
  virtualCard: UseEverywhereCard | null;
  physicalCard: UseEverywhereCard | null;
  canOrderPhysicalCard: boolean;
  /** The delivery of a physical card. Null if the user hasn't ordered one. */
  cardShippingInfoContainer: CardShippingInfo | null;
  balance: LabelValuePair;
  processing: LabelValuePair;
  creditAvailable: LabelValuePair;
  amountDue: LabelValuePair;
  positiveBalanceContainer?: PositiveBalanceContainer | null;
}

export interface CardholderNames {
  /** The names that can be printed on a card, such as "Ana Ramírez". */
  names: string[];
}

export interface PhysicalCardOrder {
  address: AddressMX;
  /** One of the names that `getAvailableCardholderNames` returns. */
  name: string;
  pin: string;
}

export type UseEverywhereTransactionType = 'VIRTUAL_PURCHASE' | 'VIRTUAL_REFUND' | 'REPAYMENT';

export interface UseEverywhereTransaction {
  key: string;
  description: string;
  time?: string | null;
  amount: DisplayValue;
  onDisplayPress?: ServerAction | null;
  cta?: ServerAction | null;
  isVoided: boolean;
  type: UseEverywhereTransactionType;
}

export interface DatedTransactions {
  date: string;
  transactions: UseEverywhereTransaction[];
}

export interface TransactionsOverview {
  pendingTransactions: DatedTransactions[];
  recentTransactions: DatedTransactions[];
}

export interface AllTransactions {
  transactions: DatedTransactions[];
}

/** The details of a purchase with the card. The screen leaves out missing properties. */
export interface CardTransactionDetails {
  merchantDetails?: {
    name?: {value: string} | null;
    type?: LabelledText | null;
    address?: LabelledText | null;
  } | null;
  amount: DisplayValue;
  isVoided: boolean;
  status: {value: 'PENDING' | 'APPROVED'; label: string};
  /** Present if the purchase had a discount. */
  breakdown?: {
    containerTitle: string;
    originalAmount: LabelledText;
    appliedDiscount: LabelledText;
    finalAmount: LabelledText;
  } | null;
  description?: LabelledText | null;
  cardLastFour?: LabelledText | null;
  transactionId?: LabelledText | null;
  cta?: ServerAction | null;
}

export type StatementType = 'ACTIVE' | 'DUE' | 'OVERDUE' | 'PAID';

/** The offer to pay a statement in instalments. */
export interface BatchFinanceEntry {
  title: string;
  originalDue: Money;
  batchFinancedDue: Money;
  ctaText: string;
}

export interface StatementSummary {
  uuid: string;
  type: StatementType;
  onPress: ServerAction;
  cycleDates: {start: string; end: string};
  topLeftContainer: LabelledText;
  bottomLeftContainer: LabelledText;
  pillLabel: string;
  batchFinancingDetails?: BatchFinanceEntry | null;
}

interface StatementRow {
  key: string;
  formattedCyclePoles: string;
  onDisplayPress?: ServerAction | null;
  cta?: ServerAction | null;
}

export interface DatedStatementRows {
  date: string;
  rows: StatementRow[];
}

export interface RecentStatements {
  /** The `type` of the `ServerAction` that the see-all button runs. */
  seeAll: {actionType: string};
  currentStatement: StatementSummary;
  pastStatement?: StatementSummary | null;
  datedStatementRows: DatedStatementRows[];
}

export interface StatementDetails {
  formattedCycleDates: string;
  transactions: DatedTransactions[];
  balance: LabelValuePair;
  /** `value` is the URL of the statement, a PDF. */
  pdfLink?: {value: string} | null;
  startingBalance?: LabelValuePair | null;
  paymentsAndCredits?: LabelValuePair | null;
  newCharges?: LabelValuePair | null;
  fees?: LabelValuePair | null;
}

export interface StatementDetailsV2 {
  overview: {title: string; dateValue: string; balance: LabelValuePair};
  dueDate: {
    title: string;
    payments: {
      amountDue: LabelValuePair;
      date: LabelledText;
      isOverdue: boolean;
      isPaid: boolean;
    };
  };
  lateFeeContainer?: LateFeeContainer | null;
}

export interface PaymentOptionsResponse {
  checkoutToken: string;
  paymentOptions: PaymentOption[];
  /** The price of the purchase in pesos. Missing if the user finances several purchases. */
  orderAmount?: number;
}

export interface BatchTransaction {
  uuid: string;
  date: string;
  title: string;
  amount: Money;
}

/** The purchases of a statement that can be financed together. */
export interface BatchFinancingOffer {
  transactions: BatchTransaction[];
  bannerText: string;
}

export interface CreateBatchLoanResponse {
  batchTransactionUuid: string;
  loanInfo: BatchLoanInfo;
}

export interface ConfirmBatchLoanResponse {
  amountDetails: LabelledText;
  dueDateDetails: LabelledText;
}
