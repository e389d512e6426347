import type {LoanInfo, PaymentOption} from '#/api/types/loanOffer';
import {translate} from '#/localisation/i18n';

type SignedTerms = Partial<Pick<LoanInfo, 'breakdown' | 'schedule'>>;

type SignedPlan = Pick<PaymentOption, 'installments' | 'isUpfrontPaymentRequired'>;

export interface Debt {
  /** What a card pays as the loan is signed. */
  paidToday?: string;
  /** "15 de enero, $312.25". */
  firstPayment?: string;
  /** The same where a card has made the first one. */
  nextPayment?: string;
  /** With all that the loan costs. Missing where nothing stays to be paid. */
  total?: string;
}

const describePayment = (payment?: LoanInfo['schedule'][number]) =>
  payment && `${payment.label}, ${payment.value}`;

/** What a loan comes to, in the words in which it is signed. */
export function readDebt(
  {breakdown = [], schedule = []}: SignedTerms,
  plan?: SignedPlan | null,
): Debt {
  const [first, second] = schedule;
  const total = breakdown.at(-1)?.value;
  const isBegun = plan?.isUpfrontPaymentRequired;
  if (plan?.installments === 0 || (isBegun && schedule.length === 1)) {
    return {paidToday: total};
  }
  return isBegun
    ? {paidToday: first?.value, nextPayment: describePayment(second), total}
    : {firstPayment: describePayment(first), total};
}

/** Whether it was paid as it was signed. */
export const isPaid = ({paidToday, total}: Debt): boolean => Boolean(paidToday) && !total;

/** The button that signs it. */
export function getSignButtonText(loan?: SignedTerms | null): string {
  const {total} = readDebt({...loan});
  return total ? translate('sign_total', {0: total}) : translate('ui_confirm');
}

/** The same as rows of a receipt. What isn't known is left out. */
export const listDebt = ({paidToday = '', firstPayment = '', nextPayment = '', total = ''}: Debt) =>
  [
    {label: translate('loan_confirmation_paid_today'), value: paidToday},
    {label: translate('loan_confirmation_first_due_date'), value: firstPayment},
    {label: translate('repayment_upcoming_payment'), value: nextPayment},
    {label: translate('loan_confirmation_total'), value: total},
  ].filter(({value}) => value);

/** The same for a toast. */
export const describeDebt = (loan: SignedTerms, plan?: SignedPlan | null): string =>
  listDebt(readDebt(loan, plan))
    .map(({label, value}) => `${label}: ${value}`)
    .join('\n');
