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

/** The balance, or a placeholder while it is unknown. */
export function useDisplayBalance(isPreApproved: boolean, amount?: DisplayValue | null): string {
  return isPreApproved ? '$----' : (amount?.displayValue ?? '$$$$');
}

/**
 * Whether credit was granted but its amount isn't known yet. If so, the status is polled. Users who signed up
 * on the web are asked for their location first.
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
