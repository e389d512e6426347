import {randomUUID} from 'node:crypto';
import type {LoanInfo, PaymentOption} from '../../src/api/types/loanOffer';
import type {ThreeDSecureDetails} from '../../src/api/types/payments';
import {charge, type PaymentIntent} from '../cardProcessor/service';
import {Refusal, refuse} from '../operation';
import {perUser, type User} from '../users';
import {
  type Account,
  availableCash,
  availableCredit,
  balanceOf,
  type Card,
  debtOf,
  duesOf,
  isActive,
  isOverdue,
  type Loan,
  makeLoan,
  type Purchase,
  planFor,
  settle,
  sum,
} from './account';
import {makeAccount} from './demoAccount';
import {describeDraft, describePlan} from './describe';
import {chargeLateFees} from './lateFees';
import {showMoney} from './money';
import {type Instalment, type Plan, payNow, plans} from './plans';

// Everything bought or paid ends up here. To sell something, an area offers `planOptions` for its
// price, turns the chosen one into a loan with `draftLoan`, and activates it with `confirmLoan`.
// The loan is then listed among the payments and reduces the credit. Amounts are whole cents.

const accounts = perUser(makeAccount);

export function accountOf(user: User): Account {
  const account = accounts(user);
  chargeLateFees(account);
  return account;
}

const offersTo = perUser(() => new Map<string, {amount: number; plan: Plan}>());
const draftsOf = perUser(() => new Map<string, Loan>());

export const planOptions = (user: User, amount: number, allowedPlans = plans): PaymentOption[] =>
  allowedPlans
    .filter(({from = 0}) => amount >= from)
    .map(plan => planFor(accountOf(user), plan))
    .map(plan => {
      const uuid = randomUUID();
      offersTo(user).set(uuid, {amount, plan});
      return {uuid, ...describePlan(amount, plan)};
    });

const OVERDUE_DISCOUNT = 0.1;

/** Users with a late payment get a discount when all loans are combined. */
export const refinancingDiscount = (account: Account): number =>
  duesOf(account).some(({instalment}) => isOverdue(instalment)) ? OVERDUE_DISCOUNT : 0;

export const refinancedDebt = (account: Account): number =>
  Math.round(debtOf(account) * (1 - refinancingDiscount(account)));

function assertAllowed(account: Account, {amount, plan, recipientKey, refinances, finances}: Loan) {
  if (finances) {
    if (amount !== sum(finances, balanceOf)) {
      throw new Refusal(400, {message: 'Una de esas compras ya se pagó. Elige de nuevo.'});
    }
    return;
  }
  if (refinances && !(refinances.every(isActive) && amount === refinancedDebt(account))) {
    throw new Refusal(400, {message: 'Lo que debes cambió. Elige tu plan de nuevo.'});
  }
  const available = recipientKey ? availableCash(account) : availableCredit(account);
  if (!refinances && plan !== payNow && amount > available) {
    throw new Refusal(400, {
      message: `Tu crédito disponible es de ${showMoney(available)}. Elige un monto menor.`,
    });
  }
}

/** Creates a loan from an offered plan. It only takes effect once it is confirmed. */
export function draftLoan(user: User, optionUuid: string, purchase: Purchase): LoanInfo {
  const {amount, plan} =
    offersTo(user).get(optionUuid) ?? refuse(404, {message: 'Ese plan ya no está. Elige otro.'});
  const loan = makeLoan(purchase, amount, plan);
  assertAllowed(accountOf(user), loan);
  draftsOf(user).set(loan.uuid, loan);
  return describeDraft(user, loan);
}

export const findLoan = (user: User, loanUuid: string): Loan | undefined =>
  accountOf(user).loans.find(({uuid}) => uuid === loanUuid);

/** Finds a loan, or rejects the request if there is none. */
export const loanOf = (user: User, loanUuid: unknown): Loan =>
  findLoan(user, String(loanUuid)) ?? refuse(404, {message: 'No encontramos esa compra.'});

export const cardOf = (user: User, cardUuid: unknown): Card =>
  accountOf(user).cards.find(({uuid}) => uuid === cardUuid) ??
  refuse(400, {message: 'Elige una tarjeta de débito.'});

const chargesOf = perUser(() => new Map<string, PaymentIntent>());

const KEY_LIFETIME_MS = 24 * 60 * 60_000;

/**
 * Requesting the same payment again within a day returns the existing one, unless the bank declined it. Two
 * intended payments of the same amount have the same key as a payment and its retry, so only the time between
 * them shows the difference.
 */
function payOnce(user: User, key: string, start: () => PaymentIntent): PaymentIntent {
  const earlier = chargesOf(user).get(key);
  const isRefused = earlier?.status === 'requires_payment_method';
  if (earlier && !isRefused && Date.now() - earlier.madeAt < KEY_LIFETIME_MS) {
    return earlier;
  }
  const payment = start();
  chargesOf(user).set(key, payment);
  return payment;
}

interface Repayment {
  cardUuid: unknown;
  cents: number;
  /** Stays the same when the app retries the payment. */
  idempotencyKey: string;
}

/** Charges a card for instalments, starting with the oldest. They are paid when the bank approves. */
export function payByCard(user: User, {cardUuid, cents, idempotencyKey}: Repayment) {
  const account = accountOf(user);
  const card = cardOf(user, cardUuid);
  return payOnce(user, `${idempotencyKey} ${card.uuid} ${cents}`, () => {
    if (cents > debtOf(account)) {
      throw new Refusal(400, {
        message: `Debes ${showMoney(debtOf(account))} en total. Elige un monto menor.`,
      });
    }
    return charge(card.paymentMethodId, cents, () => settle(account, cents, card.brand));
  });
}

/** Activates a draft. Any loans that it replaces are closed. */
function begin(user: User, loan: Loan, card?: Card) {
  draftsOf(user).delete(loan.uuid);
  loan.cardUuid = card?.uuid;
  accountOf(user).loans.unshift(loan);
  for (const refinanced of loan.refinances ?? loan.finances ?? []) {
    refinanced.isRefinanced = true;
    for (const instalment of refinanced.instalments) {
      instalment.paid = instalment.cents + instalment.lateFee;
    }
  }
}

/** Charges the first payment of a loan, which activates it. */
function payFirst(user: User, loan: Loan, card: Card): PaymentIntent {
  const [instalment] = loan.instalments as [Instalment];
  return payOnce(user, `${loan.uuid} ${card.uuid}`, () =>
    charge(card.paymentMethodId, instalment.cents, () => {
      // If another card has paid in the meantime, this payment is refunded.
      if (draftsOf(user).has(loan.uuid)) {
        begin(user, loan, card);
        settle(accountOf(user), instalment.cents, card.brand, {dues: [{loan, instalment}]});
      }
    }),
  );
}

interface Confirmation {
  /** Required if the plan needs a card. */
  cardUuid?: unknown;
  /** Whether the app can show the page of the card's bank. */
  canAskBank?: boolean;
}

interface ConfirmedLoan {
  loan: Loan;
  /** Present while the payment waits for the confirmation on the bank's page. */
  threeDSecureDetails?: ThreeDSecureDetails;
}

/** Activates a loan. Confirming a loan again has no effect. */
export function confirmLoan(
  user: User,
  loanUuid: string,
  {cardUuid, canAskBank = false}: Confirmation = {},
): ConfirmedLoan {
  const confirmed = findLoan(user, loanUuid);
  if (confirmed) {
    return {loan: confirmed};
  }
  const loan =
    draftsOf(user).get(loanUuid) ?? refuse(404, {message: 'No encontramos ese préstamo.'});
  assertAllowed(accountOf(user), loan);
  const card = loan.plan.card && cardOf(user, cardUuid);
  if (!card || loan.plan.card === 'pays all') {
    begin(user, loan, card);
    return {loan};
  }
  const {status, clientSecret} = payFirst(user, loan, card);
  if (status === 'succeeded') {
    return {loan};
  }
  if (!canAskBank) {
    throw new Refusal(400, {message: 'Tu banco no aceptó el cargo. Elige otra tarjeta.'});
  }
  return {loan, threeDSecureDetails: {paymentIntentClientSecret: clientSecret}};
}
