import type {LoanApplicationState} from '#/api/types/session';

/** Whether the person has no credit, and may only pay at once. */
export const useIsPayNow = (status: LoanApplicationState | null): boolean =>
  status === 'ZERO_CREDIT';
