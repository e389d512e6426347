import {dayAfter, paydaysAfter} from './calendar';

export interface Plan {
  payments: number;
  /** The fee, as a share of the borrowed amount. */
  fee: number;
  /** The smallest amount for which the plan is offered, in cents. */
  from?: number;
  /**
   * Set if the plan needs a debit card. With 'pays first', the card pays the first instalment at once. With
   * 'pays all', it pays every instalment when it is due.
   */
  card?: 'pays first' | 'pays all';
  /** Whether the first instalment is due on the next payday, even if that is tomorrow. */
  isDueAtOnce?: boolean;
}

export interface Instalment {
  dueAt: Date;
  cents: number;
  /** The fee for paying this instalment late, in cents. */
  lateFee: number;
  paid: number;
}

/** The cost of a loan, and the due dates of its instalments. */
export interface Terms {
  amount: number;
  fee: number;
  tax: number;
  instalments: Instalment[];
}

export const onePayment: Plan = {payments: 1, fee: 0};
export const fourPayments: Plan = {payments: 4, fee: 0.06};
export const sixPayments: Plan = {payments: 6, fee: 0.1};

/** The plan for paying everything at once by debit card, without using credit. */
export const payNow: Plan = {...onePayment, card: 'pays first'};

export const plans: Plan[] = [
  onePayment,
  {...fourPayments, fee: 0.04, card: 'pays first'},
  fourPayments,
  {...sixPayments, fee: 0.08, card: 'pays all'},
  sixPayments,
  {payments: 8, fee: 0.14, from: 500_00},
  {payments: 12, fee: 0.22, from: 1_000_00},
  {payments: 18, fee: 0.32, from: 3_000_00},
  {payments: 24, fee: 0.42, from: 3_000_00},
];

/** The plans that need no debit card. */
export const plansWithoutCard = plans.filter(({card}) => !card);

/** Plans without a fee, for the marketplace and for debts that are refinanced at a discount. */
export const plansWithoutFee = plansWithoutCard.map(plan => ({...plan, fee: 0}));

const TAX = 0.16;

/** With most plans, the first instalment is due at least this many days after the purchase. */
const MIN_DAYS_TO_FIRST_INSTALMENT = 6;

function dueDates({payments, card, isDueAtOnce}: Plan, madeAt: Date): Date[] {
  const start = dayAfter(madeAt, isDueAtOnce ? 0 : MIN_DAYS_TO_FIRST_INSTALMENT);
  const dates = paydaysAfter(start, payments);
  return card === 'pays first' ? [dayAfter(madeAt, 0), ...dates.slice(0, -1)] : dates;
}

export function termsOf(amount: number, plan: Plan, madeAt: Date): Terms {
  const fee = Math.round(amount * plan.fee);
  const tax = Math.round(fee * TAX);
  const total = amount + fee + tax;
  const share = Math.floor(total / plan.payments);
  // The last instalment includes the cents that can't be divided evenly.
  const last = total - share * (plan.payments - 1);
  return {
    amount,
    fee,
    tax,
    instalments: dueDates(plan, madeAt).map((dueAt, index) => ({
      dueAt,
      cents: index === plan.payments - 1 ? last : share,
      lateFee: 0,
      paid: 0,
    })),
  };
}
