import {useCallback, useEffect, useEffectEvent, useState} from 'react';
import {useSelector, useStore} from 'react-redux';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {identityCapture} from '#/platform/identityCapture';
import {experimentTreatment} from '#/session/experiments';
import * as actions from './actions';

type Service = 'ONFIDO' | 'ONFIDO_FOR_RECOVERY' | 'SOCURE';

/** The action that has a finished capture checked. */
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

/** Returns undefined when the user cancels. */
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
 * Leads through a verification: fetching the service's credentials (when the screen opens), the
 * capture, and the request to check it. Returns a function for the next step, or for another try.
 */
export function useIdentityCapture(isRecovery: boolean) {
  const service = chooseService(isRecovery, useSelector(getProvider));
  const token = useSelector(({kyc}: RootState) => kyc.onfido?.sdk_token ?? kyc.socure?.sdkKey);
  const [isCapturing, setIsCapturing] = useState(false);
  /** The person was faster than the credentials. */
  const [isAwaited, setIsAwaited] = useState(false);
  const [unsentCheck, setUnsentCheck] = useState<Check>();
  const {dispatch, getState} = useStore<RootState>();

  const fetchCredentials = useCallback(
    () => dispatch(credentialRequests[service]()),
    [dispatch, service],
  );
  useEffect(() => {
    fetchCredentials();
  }, [fetchCredentials]);

  async function startCapture(heldToken: string) {
    const {accessToken} = getState().auth;
    setIsCapturing(true);
    try {
      const check = await capture(service, heldToken);
      // Someone else may have signed in since, and it isn't their document.
      if (check && accessToken === getState().auth.accessToken) {
        setUnsentCheck(check);
        dispatch(check);
      }
    } catch {
      // The token may have expired.
      fetchCredentials();
      dispatch(actions.setErrorMessage(translate('generic_error')));
    } finally {
      setIsCapturing(false);
    }
  }

  const startIfAwaited = useEffectEvent(() => {
    if (token && isAwaited) {
      setIsAwaited(false);
      startCapture(token);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the credentials have come
  useEffect(() => startIfAwaited(), [token]);

  function goOn() {
    if (!token) {
      setIsAwaited(true);
      setUnsentCheck(undefined);
      fetchCredentials();
    } else if (unsentCheck) {
      dispatch(unsentCheck);
    } else if (!isCapturing) {
      startCapture(token);
    }
  }

  return goOn;
}
