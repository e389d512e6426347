import {useEffect, useEffectEvent, useState} from 'react';
import type {LoanApplicationState} from '#/api/types/session';
import {useIsCurrentScreen} from '#/components/sheets/useIsCurrentScreen';
import {navigate} from '#/core/navigation';
import {useEffectWhen} from '#/core/useEffectWhen';
import {useInterval} from '#/core/useInterval';

const POLL_INTERVAL_MS = 2000;

const goHome = () => navigate({routeName: 'Home'});

/**
 * Polls the status while an application waits for the user's location. Opens home as soon as there is a
 * location or a decision.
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
    // An application in this state is still being processed, so keep polling or waiting as before.
    if (state !== 'CREDIT_CHECK_ACCEPTED') {
      const isWaiting = state === 'CREDIT_CHECK_ACCEPTED_WB';
      setIsPolling(isWaiting);
      setIsDecided(!isWaiting);
    }
  }, [state]);

  // Going home would close a screen that the user has opened above this one.
  useEffectWhen(isInFront && (isDecided || (isPolling && hasLocation)), goHome);
  useInterval(isPolling, POLL_INTERVAL_MS, requestState);
}
