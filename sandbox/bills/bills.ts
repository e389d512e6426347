import {randomUUID} from 'node:crypto';
import type {BillerInputType, Product} from '../../src/api/types/home';
import {owedFor} from '../home/billers';
import {paidBills} from '../home/sections';
import type {Loan} from '../ledger/account';
import {dayAfter, today} from '../ledger/calendar';
import {accountOf, findLoan} from '../ledger/ledger';
import {refuse} from '../operation';
import {perUser, type User} from '../users';
import {type Biller, findBiller, stripPunctuation} from './billers';

/** An account with a biller, such as a phone number for top-ups. */
interface Payee {
  biller: Biller;
  /** The uuid of the biller, or of one of its products. */
  productUuid: string;
  accountId: string;
  inputType: BillerInputType;
}

export interface Bill extends Payee {
  uuid: string;
  /** The loans that were requested for this bill. At most one of them is confirmed. */
  loanUuids: string[];
}

/** A payee whose bills the user wants to be reminded of. */
export interface Reminder extends Payee {
  uuid: string;
}

/** The time between two bills of an account. */
const DAYS_BETWEEN_BILLS = 28;

const BILLERS_WITH_REMINDERS = ['Luz Serrana', 'Aguas de Anáhuac'];

/** Creates the user's past bills and reminders. Users without a made-up history of paid bills have none. */
function makePastBills(user: User): {bills: Bill[]; reminders: Reminder[]} {
  const loan = accountOf(user).loans.find(({title}) => title === BILLERS_WITH_REMINDERS[0]);
  if (!loan) {
    return {bills: [], reminders: []};
  }
  const reminders = paidBills
    .filter(({title}) => BILLERS_WITH_REMINDERS.includes(title))
    .map(({uuid: productUuid, billPresetProperties}) => ({
      uuid: randomUUID(),
      biller: findBiller(productUuid),
      productUuid,
      accountId: billPresetProperties?.accountNumber ?? '',
      inputType: 'ACCOUNT_NUMBER' as const,
    }));
  const bills = reminders
    .slice(0, 1)
    .map(payee => ({...payee, uuid: randomUUID(), loanUuids: [loan.uuid]}));
  return {bills, reminders};
}

const pastOf = perUser(makePastBills);

const isSame = (a: Payee, b: Payee) =>
  a.productUuid === b.productUuid &&
  stripPunctuation(a.accountId) === stripPunctuation(b.accountId);

export const paidBy = (user: User, {loanUuids}: Bill): Loan | undefined =>
  loanUuids.map(uuid => findLoan(user, uuid)).find(Boolean);

export function openBill(user: User, payee: Payee): Bill {
  const {bills} = pastOf(user);
  const existing = bills.find(bill => isSame(bill, payee) && !paidBy(user, bill));
  const bill = existing ?? {...payee, uuid: randomUUID(), loanUuids: []};
  if (!existing) {
    bills.push(bill);
  }
  return bill;
}

export const findBill = (user: User, uuid: unknown): Bill =>
  pastOf(user).bills.find(bill => bill.uuid === uuid) ??
  refuse(404, {message: 'No encontramos ese recibo.'});

export const billOfLoan = (user: User, loanUuid: string): Bill | undefined =>
  pastOf(user).bills.find(({loanUuids}) => loanUuids.includes(loanUuid));

/** The amount due on a bill, in cents. After a payment, it is zero until the next bill. */
export function owedOn(user: User, bill: Bill): number {
  const hasJustPaid = pastOf(user).bills.some(other => {
    const loan = isSame(other, bill) && paidBy(user, other);
    return loan && loan.madeAt > dayAfter(today(), -DAYS_BETWEEN_BILLS);
  });
  return hasJustPaid ? 0 : owedFor(bill.accountId);
}

export const remindersOf = (user: User): Reminder[] => pastOf(user).reminders;

/** Adds a reminder for a payee, unless there is one already. */
export function addReminder(user: User, payee: Payee) {
  const reminders = remindersOf(user);
  if (!reminders.some(reminder => isSame(reminder, payee))) {
    reminders.unshift({...payee, uuid: randomUUID()});
  }
}

export function removeReminder(user: User, uuid: string | undefined) {
  const past = pastOf(user);
  past.reminders = past.reminders.filter(reminder => reminder.uuid !== uuid);
}

/** Returns the payee's paid bills. If something is due, the unpaid bill comes first. */
export function billsOf(user: User, payee: Payee): Bill[] {
  const next = openBill(user, payee);
  const paid = pastOf(user).bills.filter(bill => isSame(bill, payee) && paidBy(user, bill));
  return owedOn(user, next) > 0 ? [next, ...paid] : paid;
}

/** Adds the account numbers whose bills the user has already paid at this biller. */
export function withPaidNumbers(user: User, product: Product): Product {
  const numbers = pastOf(user)
    .bills.filter(bill => bill.biller.product.uuid === product.uuid && paidBy(user, bill))
    .map(({accountId}) => accountId);
  return numbers.length > 0
    ? {...product, recentlyUsedAccountNumbers: [...new Set(numbers)]}
    : product;
}
