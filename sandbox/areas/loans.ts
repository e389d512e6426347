import type {LoanInfo} from '../../src/api/types/loanOffer';
import type {
  DirectLoanOptions,
  LateFeeContainer,
  LoanDetails,
  LoanList,
  LoanOverview,
  LoanSummary,
  RefinancingPlan,
  RefinancingPlanOptions,
  ScheduledInstallment,
} from '../../src/api/types/loans';
import {assertIdentityVerified} from '../account/identityCheck';
import {
  availableCash,
  balanceOf,
  type Card,
  debtOf,
  isActive,
  isOverdue,
  type Loan,
  owedOn,
  sum,
  totalOf,
} from '../ledger/account';
import {formatDate} from '../ledger/calendar';
import {isClabe} from '../ledger/clabe';
import {findContract, storeContract, writeContract} from '../ledger/contract';
import {describeConfirmation, productIconOf, titleOf} from '../ledger/describe';
import {lateFees} from '../ledger/lateFees';
import {
  accountOf,
  confirmLoan,
  draftLoan,
  loanOf,
  planOptions,
  refinancedDebt,
  refinancingDiscount,
} from '../ledger/ledger';
import {formatMoney, toDisplayableAmount, toDisplayValue, toLabelValuePair} from '../ledger/money';
import {makePdf} from '../ledger/pdf';
import {
  fourPayments,
  type Instalment,
  type Plan,
  plansWithoutFee,
  sixPayments,
} from '../ledger/plans';
import {type Call, Document, get, post, put, Refusal, refuse} from '../operation';
import {nameOf, type User} from '../users';

const CASH_AMOUNTS = [500_00, 1_000_00, 2_000_00, 4_000_00, 6_000_00];
const CASH_PLANS: Plan[] = [
  fourPayments,
  sixPayments,
  {...sixPayments, fee: 0.08, card: 'pays all'},
];

const hasOverdue = ({instalments}: Loan): boolean => instalments.some(isOverdue);

const summarize = (loan: Loan): LoanSummary => ({
  loanUuid: loan.uuid,
  productName: loan.title,
  marketplaceCartId: loan.marketplaceCartId,
  originationDate: formatDate(loan.madeAt),
  reference: loan.marketplaceCartId && loan.reference,
  isOverdue: hasOverdue(loan),
  isProcessing: false,
});

/** Purchases with the app's own card are listed on its statements, not among the loans. */
const isListed = ({isOnStatement}: Loan): boolean => !isOnStatement;

const listLoans = (loans: Loan[]): LoanList => ({upcomingLoans: loans.map(summarize)});

function describeOverview(loan: Loan, cards: Card[]): LoanOverview {
  const card = cards.find(({uuid}) => uuid === loan.cardUuid);
  const lateFee = sum(loan.instalments, instalment => instalment.lateFee);
  const paid = sum(loan.instalments, instalment => instalment.paid);
  return {
    title: loan.title,
    dateValue: formatDate(loan.madeAt),
    appProductIcon: productIconOf(loan),
    loanStatus: isActive(loan) ? 'ACTIVE' : 'PAID',
    isOverdue: hasOverdue(loan),
    isProcessing: false,
    wasPaidWithRefinancingPlan: loan.isRefinanced ?? false,
    amount: toLabelValuePair('Monto', loan.amount),
    feesAndTaxes: toLabelValuePair('Comisión e IVA', loan.fee + loan.tax),
    balance: toLabelValuePair('Por pagar', balanceOf(loan)),
    repaymentPercentage: paid / (totalOf(loan) + lateFee),
    lateInterestBadge:
      lateFee > 0 ? {title: formatMoney(lateFee), subtitle: 'Cargo por atraso'} : null,
    marketplaceCartId: loan.marketplaceCartId,
    // Only loans that aren't paid off have a card that is still charged.
    cardDetails:
      card && isActive(loan)
        ? {uuid: card.uuid, lastFour: card.lastFourDigits, brand: card.brand}
        : null,
    virtualCardDetails: loan.virtualCard,
    refinancedLoans: loan.refinances && listLoans(loan.refinances),
  };
}

const describeInstalment = (instalment: Instalment, index: number): ScheduledInstallment => ({
  key: String(index + 1),
  date: {label: `Pago ${index + 1}`, value: formatDate(instalment.dueAt)},
  amountDue: toLabelValuePair(
    instalment.lateFee > 0 ? 'Con cargo por atraso' : 'Monto',
    instalment.cents + instalment.lateFee,
  ),
  isPaid: owedOn(instalment) === 0,
  isProcessing: false,
  isOverdue: isOverdue(instalment),
});

export const describeLateFees = (): LateFeeContainer => ({
  description: 'Cargos por atraso',
  explainer: 'Un pago que llega tarde cuesta más. Esto es lo que se suma en total:',
  lateFeeCheckpoints: lateFees.map(({days, cents}) => ({
    amount: toDisplayValue(cents),
    description: `${days} días después de la fecha`,
  })),
});

export function describeLoan(user: User, loan: Loan): LoanDetails {
  return {
    overview: describeOverview(loan, accountOf(user).cards),
    paymentSchedule: {payments: loan.instalments.map(describeInstalment)},
    confirmationReference: {reference: loan.reference},
    lateFeeContainer: isActive(loan) ? describeLateFees() : null,
    contractContainer: {contractText: writeContract(user, loan).join('\n')},
  };
}

function offerCash({user}: Call): DirectLoanOptions {
  const credit = availableCash(accountOf(user));
  return {
    availableAmounts: CASH_AMOUNTS.filter(cents => cents <= credit).map(cents => ({
      amount: toDisplayableAmount(cents),
      repaymentOptions: planOptions(user, cents, CASH_PLANS),
    })),
  };
}

/** Removes the first line of the costs. It shows the amount due today, which is zero for a cash loan. */
const withoutFirstLine = (loanInfo: LoanInfo): LoanInfo => ({
  ...loanInfo,
  breakdown: loanInfo.breakdown.slice(1),
});

function draftCashLoan({user, body}: Call) {
  assertIdentityVerified(user);
  if (!isClabe(body.recipientKey)) {
    throw new Refusal(400, {message: 'Esa CLABE no existe. Revisa sus 18 números.'});
  }
  const purchase = {title: 'Préstamo en efectivo', recipientKey: String(body.recipientKey)};
  const loanInfo = draftLoan(user, String(body.repaymentOptionUuid), purchase);
  return {loanInfo: withoutFirstLine(loanInfo)};
}

function offerRefinancing({user}: Call): RefinancingPlanOptions {
  const account = accountOf(user);
  const discount = refinancingDiscount(account);
  const amount = refinancedDebt(account);
  return {
    originalAmountDisplay: formatMoney(debtOf(account)),
    discountAmountDisplay: discount > 0 ? formatMoney(amount) : null,
    discount,
    paymentOptions: amount > 0 ? planOptions(user, amount, plansWithoutFee) : [],
  };
}

function draftRefinancing({user, body}: Call): RefinancingPlan {
  const account = accountOf(user);
  const discount = refinancingDiscount(account);
  const loanPreview = draftLoan(user, String(body.repaymentOptionUuid), {
    title: 'Refinanciamiento',
    refinances: account.loans.filter(isActive),
  });
  return {
    fullUserName: nameOf(user),
    totalLoanAmount: loanPreview.breakdown.at(-1)?.value ?? '',
    formattedDiscountPercentage: discount > 0 ? `${discount * 100}%` : null,
    loanPreview: withoutFirstLine(loanPreview),
  };
}

export const operations = [
  get('v2/app/repayment/active-and-authorized-loans', ({user}) =>
    listLoans(accountOf(user).loans.filter(isListed).filter(isActive)),
  ),

  get('v2/app/repayment/paid-loans', ({user}) => ({
    paidLoans: accountOf(user)
      .loans.filter(isListed)
      .filter(loan => !isActive(loan))
      .map(summarize),
  })),

  get('loan/details/:loanUuid/v2', ({user, ids}) => describeLoan(user, loanOf(user, ids.loanUuid))),

  get('loan/:loanUuid/get-temporary-contract-url', ({user, ids}) => ({
    url: storeContract(user, loanOf(user, ids.loanUuid)),
  })),

  get(
    'contracts/tavu.com/:loanUuid',
    ({ids}) => new Document('.pdf', makePdf(findContract(ids.loanUuid ?? '') ?? refuse(404))),
    'NONE',
  ),

  get('loan/options', offerCash),
  post('direct-loan', draftCashLoan),
  put('direct-loan', ({user, body}) => {
    const {loan} = confirmLoan(user, String(body.loanUuid), {cardUuid: body.cardUuid});
    return describeConfirmation(accountOf(user), loan);
  }),

  get('refinancing-plan/payment-options/', offerRefinancing),
  post('refinanced-loan', draftRefinancing),
  put('refinanced-loan', ({user, body}) => {
    const {loan} = confirmLoan(user, String(body.loanUuid));
    const {amount, firstDueDate} = describeConfirmation(accountOf(user), loan);
    return {
      amountDisplay: amount,
      installmentsDisplay: titleOf(loan),
      firstDueDateDisplay: firstDueDate,
    };
  }),
];
