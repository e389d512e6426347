import {randomInt, randomUUID} from 'node:crypto';
import type {Icon} from '../../src/api/types/home';
import type {VirtualCard} from '../../src/api/types/inStore';
import type {PaymentCard} from '../../src/api/types/payments';
import type {PaymentMethod} from '../cardProcessor/service';
import {today} from './calendar';
import {type Instalment, type Plan, type Terms, termsOf} from './plans';

export interface Card extends PaymentCard {
  /** The id of the card at the card processor. */
  paymentMethodId: string;
}

export const makeCard = ({id, brand, lastFourDigits}: PaymentMethod): Card => ({
  uuid: randomUUID(),
  brand,
  lastFourDigits,
  paymentMethodId: id,
});

export interface Purchase {
  title: string;
  icon?: Icon | null;
  /** The cart of the marketplace order that the loan pays for. */
  marketplaceCartId?: string;
  /** The one-time card that the purchase was made with. */
  virtualCard?: VirtualCard;
  /** For a cash loan, the CLABE of the bank account that received the money. */
  recipientKey?: string;
  /** The older loans that this loan replaces. */
  refinances?: Loan[];
  /**
   * Whether the purchase was made with the app's own card. It is then listed on a statement, not among the
   * loans.
   */
  isOnStatement?: boolean;
  /** The purchases with the app's own card that this loan turns into instalments. */
  finances?: Loan[];
}

export interface Loan extends Purchase, Terms {
  uuid: string;
  plan: Plan;
  madeAt: Date;
  /** The number by which customer support finds the loan. */
  reference: string;
  /** The uuid of the debit card that repays the loan. */
  cardUuid?: string;
  /** Whether another loan has replaced this one. */
  isRefinanced?: boolean;
}

export const makeLoan = (
  purchase: Purchase,
  amount: number,
  plan: Plan,
  madeAt = new Date(),
): Loan => ({
  ...purchase,
  ...termsOf(amount, plan, madeAt),
  uuid: randomUUID(),
  plan,
  madeAt,
  reference: `TV${randomInt(100_000, 1_000_000)}`,
});

/** An instalment, with the loan that it belongs to. */
export interface UnpaidInstalment {
  loan: Loan;
  instalment: Instalment;
}

/** The part of a payment that goes to one instalment. */
export interface PaymentPart extends UnpaidInstalment {
  cents: number;
  /** The part of `cents` that pays the late fee. */
  lateFee: number;
}

export interface Payment {
  key: string;
  paidAt: Date;
  /** How the user paid: "Visa", "MasterCard" or "SPEI". */
  method: string;
  parts: PaymentPart[];
}

/** A user's loans, payments and debit cards. */
export interface Account {
  /** The credit limit. Loan fees don't count towards it. */
  limit: number;
  cards: Card[];
  /** The loans, the latest first. */
  loans: Loan[];
  payments: Payment[];
  /** Whether the user has to make a payment before getting a new loan. */
  mustPayFirst?: boolean;
  /** The debit card that is charged before a payment becomes late. */
  protectionCardUuid?: string;
  /** Whether the user has a VIP Plus subscription, and so pays no loan fees. */
  hasNoFees?: boolean;
}

export const planFor = ({hasNoFees}: Account, plan: Plan): Plan =>
  hasNoFees && plan.fee > 0 ? {...plan, fee: 0} : plan;

export const sum = <Item>(items: Item[], centsOf: (item: Item) => number): number =>
  items.reduce((total, item) => total + centsOf(item), 0);

export const owedOn = ({cents, lateFee, paid}: Instalment): number => cents + lateFee - paid;

/** The unpaid part of an instalment's late fee. Payments cover the instalment first, then the fee. */
export const lateFeeOwedOn = (instalment: Instalment): number =>
  Math.min(instalment.lateFee, owedOn(instalment));

export const isOverdue = (instalment: Instalment): boolean =>
  owedOn(instalment) > 0 && instalment.dueAt < today();

export const balanceOf = ({instalments}: Loan): number => sum(instalments, owedOn);

export const isActive = (loan: Loan): boolean => balanceOf(loan) > 0;

/** All unpaid instalments, the oldest first. */
export const unpaidInstalmentsOf = ({loans}: Account): UnpaidInstalment[] =>
  loans
    .flatMap(loan => loan.instalments.map(instalment => ({loan, instalment})))
    .filter(({instalment}) => owedOn(instalment) > 0)
    .sort((a, b) => a.instalment.dueAt.getTime() - b.instalment.dueAt.getTime());

export const totalOf = ({amount, fee, tax}: Terms): number => amount + fee + tax;

/** The part of the credit limit that a loan uses. It shrinks as the loan is repaid. */
export function creditTakenBy(loan: Loan): number {
  const unpaid = sum(loan.instalments, ({cents, paid}) => Math.max(0, cents - paid));
  return Math.ceil((loan.amount * unpaid) / totalOf(loan));
}

export const debtOf = ({loans}: Account): number => sum(loans, balanceOf);

export const creditTaken = ({loans}: Account): number => sum(loans, creditTakenBy);

export const availableCredit = (account: Account): number =>
  Math.max(0, account.limit - creditTaken(account));

const MAX_CASH = 6_000_00;

/** The most that a user can owe in cash loans. */
export const cashLimit = ({limit}: Account): number => Math.min(limit, MAX_CASH);

/** The part of the available credit that can be paid out in cash. */
export function availableCash(account: Account): number {
  const cashLoans = account.loans.filter(({recipientKey}) => recipientKey);
  const left = cashLimit(account) - sum(cashLoans, creditTakenBy);
  return Math.max(0, Math.min(left, availableCredit(account)));
}

/** Records a payment and uses it for the unpaid instalments, the oldest first. Ignores money left over. */
export function recordPayment(
  account: Account,
  cents: number,
  method: string,
  {paidAt = new Date(), dues = unpaidInstalmentsOf(account)} = {},
) {
  const payment: Payment = {key: randomUUID(), paidAt, method, parts: []};
  let rest = cents;
  for (const {loan, instalment} of dues) {
    const part = Math.min(rest, owedOn(instalment));
    if (part > 0) {
      const feeBefore = lateFeeOwedOn(instalment);
      instalment.paid += part;
      rest -= part;
      const lateFee = feeBefore - lateFeeOwedOn(instalment);
      payment.parts.push({loan, instalment, cents: part, lateFee});
    }
  }
  if (payment.parts.length > 0) {
    account.payments.unshift(payment);
    account.mustPayFirst = false;
  }
}

/** Cancels a loan, and takes back what was paid for it. */
export function cancelLoan(account: Account, cancelled: Loan) {
  account.loans = account.loans.filter(loan => loan !== cancelled);
  for (const payment of account.payments) {
    payment.parts = payment.parts.filter(({loan}) => loan !== cancelled);
  }
  account.payments = account.payments.filter(({parts}) => parts.length > 0);
}
