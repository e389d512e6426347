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
  isActive,
  isOverdue,
  type Loan,
  makeLoan,
  type Purchase,
  planFor,
  recordPayment,
  sum,
  unpaidInstalmentsOf,
} from './account';
import {makeAccount} from './demoAccount';
import {describeDraft, describePlan} from './describe';
import {chargeLateFees} from './lateFees';
import {formatMoney} from './money';
import {type Instalment, type Plan, payNow, plans} from './plans';

// Keeps the loans and payments of all users. To sell something, offer the plans of `planOptions`, create a
// loan with the chosen plan by `draftLoan`, and activate it with `confirmLoan`. All amounts are in cents.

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

/** The discount for combining all loans into one. Only users with a late payment get it. */
export const refinancingDiscount = (account: Account): number =>
  unpaidInstalmentsOf(account).some(({instalment}) => isOverdue(instalment)) ? OVERDUE_DISCOUNT : 0;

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
      message: `Tu crédito disponible es de ${formatMoney(available)}. Elige un monto menor.`,
    });
  }
}

/** Creates a loan with an offered plan. The loan has no effect until the user confirms it. */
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
 * Charges a payment only once: if the same payment is requested again within a day, returns the existing one,
 * unless the bank declined it. After a day, it counts as a new payment of the same amount.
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
  /** A retry of the same payment has the same key. */
  idempotencyKey: string;
}

/** Charges a debit card to pay instalments, the oldest first. They are paid once the bank approves. */
export function payByCard(user: User, {cardUuid, cents, idempotencyKey}: Repayment) {
  const account = accountOf(user);
  const card = cardOf(user, cardUuid);
  return payOnce(user, `${idempotencyKey} ${card.uuid} ${cents}`, () => {
    if (cents > debtOf(account)) {
      throw new Refusal(400, {
        message: `Debes ${formatMoney(debtOf(account))} en total. Elige un monto menor.`,
      });
    }
    return charge(card.paymentMethodId, cents, () => recordPayment(account, cents, card.brand));
  });
}

/** Activates a loan and closes the loans that it replaces. */
function activateLoan(user: User, loan: Loan, card?: Card) {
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

/** Charges the first instalment of a loan. The loan becomes active when this payment succeeds. */
function payFirstInstalment(user: User, loan: Loan, card: Card): PaymentIntent {
  const [instalment] = loan.instalments as [Instalment];
  function activate() {
    activateLoan(user, loan, card);
    recordPayment(accountOf(user), instalment.cents, card.brand, {dues: [{loan, instalment}]});
  }
  // Another card may pay the first instalment before this card's bank has approved the payment.
  const isUnpaid = () => draftsOf(user).has(loan.uuid);
  return payOnce(user, `${loan.uuid} ${card.uuid}`, () =>
    charge(card.paymentMethodId, instalment.cents, activate, isUnpaid),
  );
}

interface Confirmation {
  /** The debit card. Required if the loan's plan needs one. */
  cardUuid?: unknown;
  /** Whether the app can open the bank's page on which users confirm a payment. */
  canAskBank?: boolean;
}

interface ConfirmedLoan {
  loan: Loan;
  /** Present if the user still has to confirm the payment on the bank's page. */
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
    activateLoan(user, loan, card);
    return {loan};
  }
  const {status, clientSecret} = payFirstInstalment(user, loan, card);
  if (status === 'succeeded') {
    return {loan};
  }
  if (!canAskBank) {
    throw new Refusal(400, {message: 'Tu banco no aceptó el cargo. Elige otra tarjeta.'});
  }
  return {loan, threeDSecureDetails: {paymentIntentClientSecret: clientSecret}};
}
