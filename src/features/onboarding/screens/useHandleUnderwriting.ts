import {useEffect, useEffectEvent, useState} from 'react';
import type {LoanApplicationState} from '#/api/types/session';
import {useIsCurrentScreen} from '#/components/sheets/useIsCurrentScreen';
import {navigate} from '#/core/navigation';
import {useEffectWhen} from '#/core/useEffectWhen';
import {useInterval} from '#/core/useInterval';

const POLL_INTERVAL_MS = 2000;

const goHome = () => navigate({routeName: 'Home'});

/** While an application waits for the user's location, polls its status. Then goes home. */
export function useHandleUnderwriting(
  state: LoanApplicationState | null,
  hasLocation: boolean,
  requestState: () => void,
) {
  const [isPolling, setIsPolling] = useState(false);
  const [isDecided, setIsDecided] = useState(false);
  const isInFront = useIsCurrentScreen();
  const askState = useEffectEvent(requestState);

  useEffect(() => {
    if (!state) {
      askState();
    }
    // Applications that were just accepted are still being processed, so nothing changes.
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
