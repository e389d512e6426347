import {prepareIntegrityTokenProviderAsync, requestIntegrityCheckAsync} from '@expo/app-integrity';
import {CryptoDigestAlgorithm, digestStringAsync} from 'expo-crypto';
import {settings} from '#/platform/settings';

const {googleCloudProjectNumber = ''} = settings;

const PROVIDER_EXPIRED = 'ERR_APP_INTEGRITY_PROVIDER_INVALID';
const TRANSIENT_ERRORS = [
  'ERR_APP_INTEGRITY_CLIENT_TRANSIENT_ERROR',
  'ERR_APP_INTEGRITY_GOOGLE_SERVER_UNAVAILABLE',
  'ERR_APP_INTEGRITY_INTERNAL_ERROR',
  'ERR_APP_INTEGRITY_NETWORK_ERROR',
  'ERR_APP_INTEGRITY_TOO_MANY_REQUESTS',
];

const readCode = (error: unknown): string => (error as {code?: string}).code ?? String(error);

/**
 * The preparation that all token requests share. Undefined after a failure, so that the next request repeats
 * it.
 */
let preparation: Promise<void> | undefined;

async function prepareProvider(): Promise<void> {
  preparation ??= prepareIntegrityTokenProviderAsync(googleCloudProjectNumber);
  try {
    await preparation;
  } catch (error) {
    preparation = undefined;
    throw error;
  }
}

async function requestPreparedToken(requestHash: string): Promise<string> {
  await prepareProvider();
  return requestIntegrityCheckAsync(requestHash);
}

export const deviceIntegrity = {
  isAvailable: Boolean(googleCloudProjectNumber),

  prepare() {
    if (deviceIntegrity.isAvailable) {
      // Ignore a failure here, because `requestToken` repeats the preparation and returns the error.
      prepareProvider().catch(() => {});
    }
  },

  async requestToken(text: string) {
    const requestHash = await digestStringAsync(CryptoDigestAlgorithm.SHA256, text);
    try {
      const token = await requestPreparedToken(requestHash).catch(error => {
        if (readCode(error) !== PROVIDER_EXPIRED) {
          throw error;
        }
        preparation = undefined;
        return requestPreparedToken(requestHash);
      });
      return {token};
    } catch (error) {
      const tokenError = readCode(error);
      return {tokenError, canRetry: TRANSIENT_ERRORS.includes(tokenError)};
    }
  },
};
