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
  /** How the user paid: "MasterCard", "Visa", "SPEI", or "tavu" for the app's own card. */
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
  /** The brand of the card, such as "MasterCard" or "Visa". */
  brand: string;
  lastFourDigits: string;
}

export interface PaymentNotice {
  title: string;
  subtitle: string;
  action: ServerAction;
  /** The action of the notice's information icon. */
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

/** The data for the screen on which the user makes a payment. */
export interface PaymentHeader {
  header?: SuggestedPayment | null;
  notice?: PaymentNotice | null;
  totalDue: ShownAmount;
  totalOverdue?: ShownAmount | null;
  speiRepaymentDetails: {clabe: string; bank: string; accountName?: string | null};
  cards: PaymentCard[];
  validPaymentOptions: RepaymentMethod[];
}

/** A loan that a part of a payment or refund is used for. */
export interface PaidLoan {
  /** The loan's uuid. */
  key: string;
  title: string;
  subtitle: string;
  amount: DisplayValue;
  appProductIcon?: AppProductIcon | null;
}

/** A payment and the loans that it is used for. */
export interface PaymentDetails {
  /** Present for an upcoming payment. */
  overview?: PaymentOverview | null;
  /** Present for a past payment. */
  header?: PaymentOverview | null;
  section: {
    title: string;
    payments: (PaidLoan & {onPress: ServerAction})[];
    refunds?: {title: string; subtitle: string; amount: DisplayValue}[] | null;
  };
}

/** A purchase or a payment. */
export interface Transaction {
  uuid: string;
  title: string;
  date: string;
  amount: DisplayValue;
}

/** A page of transactions, the latest first. */
export interface TransactionPage {
  transactions: Transaction[];
  hasNext: boolean;
  /** The cursor with which the app requests the next page. */
  nextCursor?: string | null;
}

export interface StatementDue {
  key: string;
  title: string;
  formattedDate: string;
  isOverdue: boolean;
  /** The amount due. The app only shows it if it is greater than zero. */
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
