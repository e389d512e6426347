import {useCallback, useEffect, useEffectEvent, useState} from 'react';
import {useSelector, useStore} from 'react-redux';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {identityCapture} from '#/platform/identityCapture';
import {experimentTreatment} from '#/session/experiments';
import * as actions from './actions';

type Service = 'ONFIDO' | 'ONFIDO_FOR_RECOVERY' | 'SOCURE';

/** The action that requests a check of the captured documents. */
type Check = ReturnType<
  | typeof actions.createOnfidoChecks
  | typeof actions.createOnfidoChecksForAccountRecovery
  | typeof actions.startSocureVerification
>;

const getProvider = (state: RootState) =>
  experimentTreatment(state, 'identity_verification_provider');

function chooseService(isRecovery: boolean, provider: string): Service {
  if (isRecovery) {
    return 'ONFIDO_FOR_RECOVERY';
  }
  return provider === 'socure' && identityCapture.hasSocure ? 'SOCURE' : 'ONFIDO';
}

const credentialRequests = {
  ONFIDO: actions.createOnfidoApplicant,
  ONFIDO_FOR_RECOVERY: actions.createOnfidoApplicantForAccountRecovery,
  SOCURE: actions.getSocureKey,
};

/**
 * Captures the user's documents. Returns the action that requests their check, or undefined if the user
 * cancels.
 */
async function capture(service: Service, token: string): Promise<Check | undefined> {
  if (service === 'SOCURE') {
    const documentUuid = await identityCapture.captureWithSocure(token);
    return documentUuid ? actions.startSocureVerification(documentUuid) : undefined;
  }
  if (!(await identityCapture.captureWithOnfido(token))) {
    return undefined;
  }
  return service === 'ONFIDO'
    ? actions.createOnfidoChecks()
    : actions.createOnfidoChecksForAccountRecovery();
}

/**
 * Runs an identity verification: fetches the service's credentials when the screen opens, captures the
 * documents and requests their check. Returns the handler of the screen's button, which starts the next of
 * these steps or retries a failed one.
 */
export function useIdentityCapture(isRecovery: boolean) {
  const service = chooseService(isRecovery, useSelector(getProvider));
  const token = useSelector(({kyc}: RootState) => kyc.onfido?.sdk_token ?? kyc.socure?.sdkKey);
  const [isCapturing, setIsCapturing] = useState(false);
  /**
   * True if the user has pressed the button before the credentials arrived. The capture starts once they
   * arrive.
   */
  const [isStartPending, setIsStartPending] = useState(false);
  const [pendingCheck, setPendingCheck] = useState<Check>();
  const {dispatch, getState} = useStore<RootState>();

  const fetchCredentials = useCallback(
    () => dispatch(credentialRequests[service]()),
    [dispatch, service],
  );
  useEffect(() => {
    fetchCredentials();
  }, [fetchCredentials]);

  async function startCapture(currentToken: string) {
    const {accessToken} = getState().auth;
    setIsCapturing(true);
    try {
      const check = await capture(service, currentToken);
      // Ignore the documents if another user has signed in during the capture.
      if (check && accessToken === getState().auth.accessToken) {
        setPendingCheck(check);
        dispatch(check);
      }
    } catch {
      // Fetch other credentials, because the token may have expired.
      fetchCredentials();
      dispatch(actions.setErrorMessage(translate('generic_error')));
    } finally {
      setIsCapturing(false);
    }
  }

  const startIfPending = useEffectEvent(() => {
    if (token && isStartPending) {
      setIsStartPending(false);
      startCapture(token);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the credentials arrive
  useEffect(() => startIfPending(), [token]);

  function continueVerification() {
    if (!token) {
      setIsStartPending(true);
      setPendingCheck(undefined);
      fetchCredentials();
    } else if (pendingCheck) {
      dispatch(pendingCheck);
    } else if (!isCapturing) {
      startCapture(token);
    }
  }

  return continueVerification;
}
