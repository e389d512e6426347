import type {AppProductIcon} from '#/api/types/loans';
import type {DisplayValue, Money, ShownAmount} from '#/api/types/money';
import type {ServerAction} from '#/api/types/serverAction';

export type RepaymentIdType = 'OVERDUE' | 'UPCOMING' | 'REMAINING' | 'OTHER';

export type RepaymentMethod = 'spei' | 'card';

export interface PaymentRow {
  key: string;
  dateTitle: string;
  dateValue: string;
  amountTitle: string;
  amountValue: DisplayValue;
  /** "MasterCard", "Visa", "SPEI", or "tavu" for the app's own card. */
  paymentMethod?: string | null;
  overdue?: boolean;
  processing?: boolean;
  isLoanProcessing?: boolean;
  isOverdue?: boolean;
}

export interface RepaymentOption {
  id: RepaymentIdType;
  displayAmount: string;
  dueDate: string;
}

export interface UpcomingPayments {
  payments: PaymentRow[];
  repaymentOptions: RepaymentOption[];
}

export interface PastPayments {
  pastPayments: PaymentRow[];
}

export interface PaymentCard {
  uuid: string;
  /** "MasterCard" or "Visa", for example. */
  brand: string;
  lastFourDigits: string;
}

export interface PaymentNotice {
  title: string;
  subtitle: string;
  action: ServerAction;
  /** Opened by an information icon. */
  secondaryAction?: ServerAction | null;
  footer?: string | null;
  dateValue?: string | null;
  amountValueDisplayable?: ShownAmount | null;
}

export interface PaymentOverview {
  dateLabel: string;
  dateValue: string;
  amountLabel: string;
  amountValue: DisplayValue;
}

interface SuggestedPayment extends PaymentOverview {
  amountValueDisplayable: ShownAmount;
  action: ServerAction;
}

/** The data for the screen that makes a payment. */
export interface PaymentHeader {
  header?: SuggestedPayment | null;
  notice?: PaymentNotice | null;
  totalDue: ShownAmount;
  totalOverdue?: ShownAmount | null;
  speiRepaymentDetails: {clabe: string; bank: string; accountName?: string | null};
  cards: PaymentCard[];
  validPaymentOptions: RepaymentMethod[];
}

/** A loan that a payment or a refund is used for. */
export interface PaidLoan {
  /** The loan's uuid. */
  key: string;
  title: string;
  subtitle: string;
  amount: DisplayValue;
  appProductIcon?: AppProductIcon | null;
}

/** The loans that one payment is used for. */
export interface PaymentDetails {
  /** For an upcoming payment. */
  overview?: PaymentOverview | null;
  /** For a past payment. */
  header?: PaymentOverview | null;
  section: {
    title: string;
    payments: (PaidLoan & {onPress: ServerAction})[];
    refunds?: {title: string; subtitle: string; amount: DisplayValue}[] | null;
  };
}

/** Something that was bought or paid. */
export interface Transaction {
  uuid: string;
  title: string;
  date: string;
  amount: DisplayValue;
}

/** The latest transactions come first. */
export interface TransactionPage {
  transactions: Transaction[];
  hasNext: boolean;
  /** The cursor for the request of the next page. */
  nextCursor?: string | null;
}

export interface StatementDue {
  key: string;
  title: string;
  formattedDate: string;
  isOverdue: boolean;
  /** Shown only if it is greater than zero. */
  amountDue: DisplayValue & {greaterThanZero: boolean};
}

export interface UseEverywhereStatement {
  currentStatement?: StatementDue | null;
  pastStatement?: StatementDue | null;
}

export interface CardPaymentRequest {
  cardUuid: string;
  amount?: Money;
  idempotencyKey: string;
}

export interface ThreeDSecureDetails {
  paymentIntentClientSecret: string;
}

export interface CardLink {
  cardUuid: string;
  loanUuid: string;
}

export interface LateFeeProtectionDetails {
  description: string;
  lateFeesAvoidedContainer: {title: string; feesAvoided: {display: DisplayValue}};
  isEnabled: boolean;
  selectedCard?: Pick<PaymentCard, 'lastFourDigits' | 'brand'> | null;
  optOutAlert: {title: string; description: string; dismissLabel: string; actionLabel: string};
}
