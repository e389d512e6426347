import {isRefusal} from '#/api/errors';
import {apiSaga, requireResponse} from '#/api/requests';
import {createDeviceChallenge, verifyDevice} from '#/api/signup';
import {call, delay, put, race, type SagaGenerator} from '#/core/effects';
import {translate} from '#/localisation/i18n';
import {deviceIntegrity, type IntegrityToken} from '#/platform/deviceIntegrity';
import {setErrorMessage} from '#/session/signed-out/actions';

/** How long the app may try to get a token for the integrity check, including all retries. */
const TOKEN_TIMEOUT_MS = 15_000;
const FIRST_PAUSE_MS = 500;
const LONGEST_PAUSE_MS = 2000;

function* requestToken(text: string): SagaGenerator<IntegrityToken> {
  for (let pauseMs = FIRST_PAUSE_MS; ; pauseMs *= 2) {
    const {canRetry, ...result} = yield* call(deviceIntegrity.requestToken, text);
    if (!canRetry || pauseMs > LONGEST_PAUSE_MS) {
      return result;
    }
    yield* delay(pauseMs);
  }
}

/**
 * Makes the back end check that neither the app nor the phone has been tampered with. If the back end rejects
 * the phone, returns false, and shows the reason on `DocumentEntry`. Returns true if the check is switched
 * off, or if the back end doesn't have it.
 */
export function* startAttestation(curp: string): SagaGenerator<boolean> {
  if (!deviceIntegrity.isAvailable) {
    return true;
  }
  try {
    const {challenge} = yield* requireResponse(createDeviceChallenge);
    const {result = {tokenError: 'TIMEOUT'}} = yield* race({
      result: call(requestToken, challenge + curp),
      isLate: delay(TOKEN_TIMEOUT_MS),
    });
    yield* apiSaga(verifyDevice, {challenge, ...result});
    return true;
  } catch (error) {
    if (!isRefusal(error)) {
      throw error;
    }
    if (error.response?.status === 404) {
      return true;
    }
    const errorMessage = error.getServerMessage() ?? translate('attestation_error');
    yield* put(setErrorMessage({screen: 'DocumentEntry', errorMessage}));
    return false;
  }
}
