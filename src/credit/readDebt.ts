import type {LoanInfo} from '#/api/types/loanOffer';
import {translate} from '#/localisation/i18n';

type SignedTerms = Partial<Pick<LoanInfo, 'breakdown' | 'schedule'>>;

export interface Debt {
  /** "15 de enero, $312.25". */
  firstPayment?: string;
  /** With all that the loan costs. */
  total?: string;
}

/** What a loan comes to, in the words in which it is signed. */
export function readDebt({breakdown = [], schedule = []}: SignedTerms): Debt {
  const [first] = schedule;
  return {
    firstPayment: first && `${first.label}, ${first.value}`,
    total: breakdown.at(-1)?.value,
  };
}

/** The same as rows of a receipt. What isn't known is left out. */
export const listDebt = ({firstPayment = '', total = ''}: Debt) =>
  [
    {label: translate('loan_confirmation_first_due_date'), value: firstPayment},
    {label: translate('loan_confirmation_total'), value: total},
  ].filter(({value}) => value);

/** The same for a toast. */
export const describeDebt = (loan: SignedTerms): string =>
  listDebt(readDebt(loan))
    .map(({label, value}) => `${label}: ${value}`)
    .join('\n');
