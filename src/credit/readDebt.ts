import type {LoanInfo, PaymentOption} from '#/api/types/loanOffer';
import {translate} from '#/localisation/i18n';

type SignedTerms = Partial<Pick<LoanInfo, 'breakdown' | 'schedule'>>;

type SignedPlan = Pick<PaymentOption, 'installments' | 'isUpfrontPaymentRequired'>;

export interface Debt {
  /** The amount that is charged to a card when the loan is signed. */
  paidToday?: string;
  /** The date and amount of the first payment, for example "15 de enero, $312.25". */
  firstPayment?: string;
  /**
   * The date and amount of the second payment. Set instead of `firstPayment` if the first one is charged to a
   * card at signing.
   */
  nextPayment?: string;
  /** The sum of all payments, with interest and fees. Missing if the whole amount is paid at signing. */
  total?: string;
}

const describePayment = (payment?: LoanInfo['schedule'][number]) =>
  payment && `${payment.label}, ${payment.value}`;

/** Extracts the amounts and dates that the user agrees to when signing a loan. */
export function readDebt(
  {breakdown = [], schedule = []}: SignedTerms,
  plan?: SignedPlan | null,
): Debt {
  const [first, second] = schedule;
  const total = breakdown.at(-1)?.value;
  const isFirstPaid = plan?.isUpfrontPaymentRequired;
  if (plan?.installments === 0 || (isFirstPaid && schedule.length === 1)) {
    return {paidToday: total};
  }
  return isFirstPaid
    ? {paidToday: first?.value, nextPayment: describePayment(second), total}
    : {firstPayment: describePayment(first), total};
}

/** Whether the whole amount was paid at signing, so that no debt remains. */
export const isPaid = ({paidToday, total}: Debt): boolean => Boolean(paidToday) && !total;

/** The label of the button that signs a loan, with the total if it is known. */
export function getSignButtonText(loan?: SignedTerms | null): string {
  const {total} = readDebt({...loan});
  return total ? translate('sign_total', {0: total}) : translate('ui_confirm');
}

/** The rows of a receipt. Unknown values are left out. */
export const listDebt = ({paidToday = '', firstPayment = '', nextPayment = '', total = ''}: Debt) =>
  [
    {label: translate('loan_confirmation_paid_today'), value: paidToday},
    {label: translate('loan_confirmation_first_due_date'), value: firstPayment},
    {label: translate('repayment_upcoming_payment'), value: nextPayment},
    {label: translate('loan_confirmation_total'), value: total},
  ].filter(({value}) => value);

/** Lists the debt as a text with one value per line. */
export const describeDebt = (loan: SignedTerms, plan?: SignedPlan | null): string =>
  listDebt(readDebt(loan, plan))
    .map(({label, value}) => `${label}: ${value}`)
    .join('\n');
