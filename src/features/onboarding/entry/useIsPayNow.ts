import type {LoanApplicationState} from '#/api/types/session';

/** Returns whether the user has no credit, and can only pay immediately. */
export const useIsPayNow = (status: LoanApplicationState | null): boolean =>
  status === 'ZERO_CREDIT';
