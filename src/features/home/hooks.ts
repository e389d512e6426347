import {useEffect, useEffectEvent} from 'react';
import type {DisplayValue} from '#/api/types/money';
import type {LoanApplicationState} from '#/api/types/session';

type Status = LoanApplicationState | null;

const PRE_APPROVED: Status[] = [
  'CREDIT_CHECK_ACCEPTED_WB',
  'CREDIT_CHECK_ACCEPTED',
  'CREDIT_CHECKED',
];
const STATUS_POLL_INTERVAL_MS = 2000;

/** The text that stands where the balance does. */
export function useDisplayBalance(isPreApproved: boolean, amount?: DisplayValue | null): string {
  return isPreApproved ? '$----' : (amount?.displayValue ?? '$$$$');
}

/**
 * Whether the credit is granted but its amount is not known yet. While it is so the status is asked
 * for again and again, and who signed up on the web is first asked where they are.
 */
export function usePreApproved(
  status: Status,
  getUnderwritingStatus: () => void,
  webSignup: boolean,
  hasLocationData: boolean,
  goToLocation: () => void,
): boolean {
  const isPreApproved = PRE_APPROVED.includes(status);
  const mustTellLocation = status === 'CREDIT_CHECK_ACCEPTED_WB' && webSignup && !hasLocationData;
  const askStatus = useEffectEvent(getUnderwritingStatus);
  const askLocation = useEffectEvent(goToLocation);

  useEffect(() => {
    if (mustTellLocation) {
      askLocation();
    }
  }, [mustTellLocation]);

  useEffect(() => {
    if (isPreApproved) {
      const timer = setInterval(() => askStatus(), STATUS_POLL_INTERVAL_MS);
      return () => clearInterval(timer);
    }
  }, [isPreApproved]);

  return isPreApproved;
}
