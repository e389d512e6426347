import {randomUUID} from 'node:crypto';
import {physicalShops, restaurants, webShops} from '../home/shops';
import {
  type Account,
  availableCredit,
  balanceOf,
  type Loan,
  makeLoan,
  sum,
} from '../ledger/account';
import {dayAfter, today} from '../ledger/calendar';
import {onePayment} from '../ledger/plans';

/** A period of thirty days. All card purchases made in it are due on the same day. */
export interface Statement {
  uuid: string;
  start: Date;
  end: Date;
  dueAt: Date;
}

const DAYS_OF_CYCLE = 30;
const DAYS_SINCE_CUT = 12;
const DAYS_TO_PAY = 18;
const HOUR_MS = 60 * 60 * 1000;

function makeStatement(cyclesAgo: number): Statement {
  const start = dayAfter(today(), -DAYS_SINCE_CUT - cyclesAgo * DAYS_OF_CYCLE);
  const end = dayAfter(start, DAYS_OF_CYCLE - 1);
  return {uuid: randomUUID(), start, end, dueAt: dayAfter(end, DAYS_TO_PAY)};
}

/** Creates the current statement and the previous one. */
export const makeStatements = (): [Statement, Statement] => [makeStatement(0), makeStatement(1)];

const PURCHASES: [shop: string, cents: number, daysAgo: number, hour: number][] = [
  ['Café Tres Volcanes', 94_00, 0, 9.2],
  ['Librería El Ahuehuete', 428_00, 5, 17.4],
  ['Taquería El Comal Azul', 186_00, 9, 20.9],
  ['Zapatería Trébol', 649_00, 19, 12.7],
  ['Farmacia La Ceiba', 216_00, 27, 19.6],
  ['Súper Tianguis Azul', 842_50, 33, 10.6],
];

/** Returns a time on a past day or today. Times later today are replaced by the current time. */
const timeOf = (daysAgo: number, hour: number): Date =>
  new Date(Math.min(dayAfter(today(), -daysAgo).getTime() + hour * HOUR_MS, Date.now()));

export const findShop = (title: string) =>
  [...physicalShops, ...webShops, ...restaurants].find(shop => shop.title === title);

const isOn =
  ({start, end}: Statement) =>
  ({madeAt}: Loan): boolean =>
    madeAt >= start && madeAt < dayAfter(end, 1);

/** Adds made-up purchases of the last weeks to a new card, within the credit limit. */
export function addRecentPurchases(account: Account, statements: Statement[]) {
  for (const [title, cents, daysAgo, hour] of PURCHASES) {
    const purchase = {title, icon: findShop(title)?.icon, isOnStatement: true};
    const loan = makeLoan(purchase, cents, onePayment, timeOf(daysAgo, hour));
    const dueAt = statements.find(statement => isOn(statement)(loan))?.dueAt;
    if (dueAt && cents <= availableCredit(account)) {
      loan.instalments = loan.instalments.map(instalment => ({...instalment, dueAt}));
      account.loans.push(loan);
    }
  }
  account.loans.sort((a, b) => b.madeAt.getTime() - a.madeAt.getTime());
}

/** Whether the shop hasn't collected the payment yet. This is so for purchases made today. */
export const isPending = ({madeAt}: Loan): boolean => madeAt >= today();

/** Returns the purchases of a statement, or all card purchases if there is no `statement`. */
export const purchasesOf = ({loans}: Account, statement?: Statement): Loan[] =>
  loans.filter(loan => loan.isOnStatement && (!statement || isOn(statement)(loan)));

export const canBeFinanced = (purchase: Loan): boolean =>
  !isPending(purchase) && balanceOf(purchase) > 0;

/** Returns the loan with which the user pays a purchase in instalments, if there is one. */
export const financingOf = ({loans}: Account, purchase: Loan): Loan | undefined =>
  loans.find(({finances}) => finances?.includes(purchase));

export const owedFor = (purchases: Loan[]): number => sum(purchases, balanceOf);
