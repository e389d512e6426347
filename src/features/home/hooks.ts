import type {DisplayValue} from '#/api/types/money';
import type {LoanApplicationState} from '#/api/types/session';
import {useEffectWhen} from '#/core/useEffectWhen';
import {useInterval} from '#/core/useInterval';

type Status = LoanApplicationState | null;

const PRE_APPROVED: Status[] = [
  'CREDIT_CHECK_ACCEPTED_WB',
  'CREDIT_CHECK_ACCEPTED',
  'CREDIT_CHECKED',
];
const STATUS_POLL_INTERVAL_MS = 2000;

/** Returns the available credit as a text, or a placeholder while the amount is unknown. */
export function useDisplayBalance(isPreApproved: boolean, amount?: DisplayValue | null): string {
  return isPreApproved ? '$----' : (amount?.displayValue ?? '$$$$');
}

/**
 * Returns true while credit was granted but its amount is still unknown, and polls the status meanwhile.
 * Users who signed up on the web first have to share their location.
 */
export function usePreApproved(
  status: Status,
  getUnderwritingStatus: () => void,
  webSignup: boolean,
  hasLocationData: boolean,
  goToLocation: () => void,
): boolean {
  const isPreApproved = PRE_APPROVED.includes(status);
  const isLocationMissing = status === 'CREDIT_CHECK_ACCEPTED_WB' && webSignup && !hasLocationData;

  useEffectWhen(isLocationMissing, goToLocation);
  useInterval(isPreApproved, STATUS_POLL_INTERVAL_MS, getUnderwritingStatus);

  return isPreApproved;
}
