import type {LoanInfo} from '#/api/types/loanOffer';

export interface Debt {
  /** "15 de enero, $312.25". */
  firstPayment?: string;
  /** With all that the loan costs. */
  total?: string;
}

/** What a loan comes to, in the words in which it is signed. */
export function readDebt({breakdown = [], schedule = []}: Partial<LoanInfo>): Debt {
  const [first] = schedule;
  return {
    firstPayment: first && `${first.label}, ${first.value}`,
    total: breakdown.at(-1)?.value,
  };
}
