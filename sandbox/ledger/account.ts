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
  /** The marketplace order that the loan pays. */
  marketplaceCartId?: string;
  /** The one-time card that the loan pays. */
  virtualCard?: VirtualCard;
  /** The CLABE of the bank account that cash was sent to. */
  recipientKey?: string;
  /** The loans that this one refinances. */
  refinances?: Loan[];
  /**
   * Whether the purchase was made with the app's own card. Then it is part of a statement, not of the loans.
   */
  isOnStatement?: boolean;
  /** The purchases of a statement that the loan turns into instalments. */
  finances?: Loan[];
}

export interface Loan extends Purchase, Terms {
  uuid: string;
  plan: Plan;
  madeAt: Date;
  /** Identifies the loan when talking to support. */
  reference: string;
  /** The debit card that repays the loan. */
  cardUuid?: string;
  /** Whether another loan has replaced it. */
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
export interface Due {
  loan: Loan;
  instalment: Instalment;
}

/** The part of a payment that goes to one instalment. */
export interface PaymentPart extends Due {
  cents: number;
  /** The late fee within this amount. */
  lateFee: number;
}

export interface Payment {
  key: string;
  paidAt: Date;
  /** "Visa", "MasterCard" or "SPEI". */
  method: string;
  parts: PaymentPart[];
}

/** Everything that a user owes and has paid, and their cards. */
export interface Account {
  /** The credit limit, without fees. */
  limit: number;
  cards: Card[];
  /** The loans, the latest first. */
  loans: Loan[];
  payments: Payment[];
  /** Whether new loans are refused until the user has paid something. */
  mustPayFirst?: boolean;
  /** The debit card that is charged before a payment becomes late. */
  protectionCardUuid?: string;
  /** Whether the user has a subscription, and so pays no loan fees. */
  hasNoFees?: boolean;
}

export const planFor = ({hasNoFees}: Account, plan: Plan): Plan =>
  hasNoFees && plan.fee > 0 ? {...plan, fee: 0} : plan;

export const sum = <Item>(items: Item[], centsOf: (item: Item) => number): number =>
  items.reduce((total, item) => total + centsOf(item), 0);

export const owedOn = ({cents, lateFee, paid}: Instalment): number => cents + lateFee - paid;

/** The unpaid part of the late fee. Payments cover the fee last. */
export const lateFeeOwedOn = (instalment: Instalment): number =>
  Math.min(instalment.lateFee, owedOn(instalment));

export const isOverdue = (instalment: Instalment): boolean =>
  owedOn(instalment) > 0 && instalment.dueAt < today();

export const balanceOf = ({instalments}: Loan): number => sum(instalments, owedOn);

export const isActive = (loan: Loan): boolean => balanceOf(loan) > 0;

/** All unpaid instalments, the oldest first. */
export const duesOf = ({loans}: Account): Due[] =>
  loans
    .flatMap(loan => loan.instalments.map(instalment => ({loan, instalment})))
    .filter(({instalment}) => owedOn(instalment) > 0)
    .sort((a, b) => a.instalment.dueAt.getTime() - b.instalment.dueAt.getTime());

export const totalOf = ({amount, fee, tax}: Terms): number => amount + fee + tax;

/** A loan uses up credit, which becomes available again as it is paid back. */
export function creditTakenBy(loan: Loan): number {
  const unpaid = sum(loan.instalments, ({cents, paid}) => Math.max(0, cents - paid));
  return Math.ceil((loan.amount * unpaid) / totalOf(loan));
}

export const debtOf = ({loans}: Account): number => sum(loans, balanceOf);

export const creditTaken = ({loans}: Account): number => sum(loans, creditTakenBy);

export const availableCredit = (account: Account): number =>
  Math.max(0, account.limit - creditTaken(account));

const MAX_CASH = 6_000_00;

/** The highest possible debt for cash loans. */
export const cashLimit = ({limit}: Account): number => Math.min(limit, MAX_CASH);

/** The part of the available credit that can be paid out in cash. */
export function availableCash(account: Account): number {
  const cashLoans = account.loans.filter(({recipientKey}) => recipientKey);
  const left = cashLimit(account) - sum(cashLoans, creditTakenBy);
  return Math.max(0, Math.min(left, availableCredit(account)));
}

/** Pays instalments, starting with the oldest. Money that is left over is ignored. */
export function settle(
  account: Account,
  cents: number,
  method: string,
  {paidAt = new Date(), dues = duesOf(account)} = {},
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
