import {randomUUID} from 'node:crypto';
import {saveCard} from '../cardProcessor/service';
import {allProducts} from '../home/sections';
import {nameOf, type User} from '../users';
import {
  type Account,
  creditTaken,
  type Loan,
  makeCard,
  makeLoan,
  owedOn,
  type Purchase,
  recordPayment,
  sum,
  unpaidInstalmentsOf,
} from './account';
import {dayAfter, paydaysAfter, today} from './calendar';
import {ownClabeOf} from './clabe';
import {fourPayments, onePayment, type Plan, sixPayments} from './plans';

const DEFAULT_CREDIT = 12_450_00;

/** Credit limits by the last digits of the phone number. */
const CREDIT_BY_PHONE_ENDING: Record<string, number> = {55: 0, 66: 0, 67: 0, 88: 3_200_00};

/** Endings of the phone numbers whose credit application is pending or was rejected. */
const ENDINGS_WITHOUT_PAST = ['44', '55', '66', '67'];
const ENDING_WITH_LATE_PAYMENT = '11';
const ENDING_WITHOUT_CARDS = '22';
const ENDING_WITHOUT_DEBTS = '33';

function buy(title: string, cents: number, plan: Plan, daysAgo: number, more?: Partial<Purchase>) {
  const product = [...allProducts.values()].find(product => product.title === title);
  const purchase = {title, icon: product?.icon, ...more};
  return makeLoan(purchase, cents, plan, dayAfter(new Date(), -daysAgo));
}

/** Creates loans that are old enough to be repaid by now. */
const makeOldLoans = (user: User): Loan[] => [
  buy('Luz Serrana', 486_00, onePayment, 70),
  buy('Moda Bugambilia', 860_00, fourPayments, 130),
  buy('Préstamo en efectivo', 1_000_00, fourPayments, 160, {recipientKey: ownClabeOf(user)}),
  buy('Casa Jacaranda', 3_250_00, fourPayments, 200),
];

const makeNewLoans = (user: User): Loan[] => [
  buy('Audífonos Cenzontle Pro', 1_299_00, {...sixPayments, fee: 0}, 5, {
    marketplaceCartId: randomUUID(),
  }),
  buy('Electro Mezquite', 2_399_00, sixPayments, 40, {
    virtualCard: {
      cardNumber: '5200 8282 8282 8210',
      validDate: '12/29',
      cvv2: '737',
      name: nameOf(user),
    },
  }),
];

/** Pays what was due on each payday until `lastDay`, by card and by transfer in turn. */
function payUntil(account: Account, lastDay: Date) {
  const firstLoan = account.loans.at(-1)?.madeAt ?? lastDay;
  const paydays = paydaysAfter(firstLoan, 30).filter(payday => payday < lastDay);
  for (const [index, payday] of paydays.entries()) {
    const dues = unpaidInstalmentsOf(account).filter(({instalment}) => instalment.dueAt <= payday);
    const method = (index % 2 === 0 && account.cards[0]?.brand) || 'SPEI';
    recordPayment(
      account,
      sum(dues, ({instalment}) => owedOn(instalment)),
      method,
      {paidAt: payday, dues},
    );
  }
}

/** Creates a user's account with made-up loans and payments. */
export function makeAccount(user: User): Account {
  const end = user.firstPhone.slice(-2);
  const credit = CREDIT_BY_PHONE_ENDING[end] ?? DEFAULT_CREDIT;
  const account: Account = {limit: credit, cards: [], loans: [], payments: []};
  if (user.isNew || ENDINGS_WITHOUT_PAST.includes(end)) {
    return account;
  }
  if (end !== ENDING_WITHOUT_CARDS) {
    account.cards = ['4242424242424242', '5555555555554444'].map(saveCard).map(makeCard);
  }
  account.loans = [
    ...(end === ENDING_WITHOUT_DEBTS ? [] : makeNewLoans(user)),
    ...makeOldLoans(user),
  ];
  payUntil(account, end === ENDING_WITH_LATE_PAYMENT ? dayAfter(today(), -16) : today());
  const latestShop = account.loans.find(({virtualCard}) => virtualCard);
  if (latestShop) {
    latestShop.cardUuid = account.cards[0]?.uuid;
  }
  account.limit = credit + creditTaken(account);
  return account;
}
