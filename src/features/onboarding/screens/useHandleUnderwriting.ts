import {useEffect, useEffectEvent, useState} from 'react';
import type {LoanApplicationState} from '#/api/types/session';
import {useIsCurrentScreen} from '#/components/sheets/useIsCurrentScreen';
import {navigate} from '#/core/navigation';
import {useEffectWhen} from '#/core/useEffectWhen';
import {useInterval} from '#/core/useInterval';

const POLL_INTERVAL_MS = 2000;

const goHome = () => navigate({routeName: 'Home'});

/**
 * Polls the status of an application that waits for the user's location. Opens home once the app has a
 * location, or once the back end has decided.
 */
export function useHandleUnderwriting(
  state: LoanApplicationState | null,
  hasLocation: boolean,
  requestState: () => void,
) {
  const [isPolling, setIsPolling] = useState(false);
  const [isDecided, setIsDecided] = useState(false);
  const isInFront = useIsCurrentScreen();
  const requestMissingState = useEffectEvent(requestState);

  useEffect(() => {
    if (!state) {
      requestMissingState();
    }
    // "CREDIT_CHECK_ACCEPTED" means that the application is still being processed, so change nothing.
    if (state !== 'CREDIT_CHECK_ACCEPTED') {
      const isWaiting = state === 'CREDIT_CHECK_ACCEPTED_WB';
      setIsPolling(isWaiting);
      setIsDecided(!isWaiting);
    }
  }, [state]);

  // Wait until this screen is the current one, because going home would close any screen above it.
  useEffectWhen(isInFront && (isDecided || (isPolling && hasLocation)), goHome);
  useInterval(isPolling, POLL_INTERVAL_MS, requestState);
}
