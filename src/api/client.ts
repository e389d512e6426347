import {
  AccountInterventionError,
  AccountLimitExceededError,
  AccountLocked,
  AccountRecoveryIDVProcessingError,
  ApiError,
  BadInputError,
  BlockedAccountError,
  CurpExistsError,
  type ErrorDetails,
  ForceUpgradeError,
  FraudError,
  GenericError,
  IdentityNotVerified,
  InternalServerError,
  LoanRejectionError,
  NoResponseError,
  SignupBlockedError,
  TooManyAccountRecoveryIDVAttemptsError,
  UnauthenticatedError,
} from '#/api/errors';
import {accountLimitExceededError, forceUpgrade, fraud, unauthenticated} from '#/api/gateActions';
import {HeadersSingleton} from '#/api/headers';
import type {ApiResponse} from '#/api/response';
import {emitAnalyticEventAction} from '#/core/analytics';
import {SessionEnded} from '#/core/sessionEnded';
import {storeReference} from '#/core/storeReference';

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';
type Query = Record<string, string | number | boolean | undefined>;

interface Options {
  /** How long the back end may take to answer. */
  timeoutMs?: number;
}

const TIMEOUT_MS = 60_000;
const NETWORK_FAILURE = 'Network request failed';

/** The refusals of a 403, by the flag in the body that tells them apart, in the order of the test. */
const FORBIDDEN = [
  ['signupBlocked', SignupBlockedError],
  ['loanRejectionReason', LoanRejectionError],
  ['identityStatus', IdentityNotVerified],
  ['secondLoanIntervention', AccountInterventionError],
  ['blockReason', BlockedAccountError],
  ['recoveryAttempts', TooManyAccountRecoveryIDVAttemptsError],
  ['isAccountRecoveryIDVProcessing', AccountRecoveryIDVProcessingError],
] as const;

/** The app's only client of the back end. Its operations stand in the other files of this folder. */
export const TavuApiClient = {
  authState: () => storeReference.getState().auth,
  getAccessToken: () => TavuApiClient.authState().accessToken,
  getUserUuid: () => TavuApiClient.authState().temporaryUserUuid,
  getAdvertisingId: () => TavuApiClient.authState().advertisingId,

  getAuthorizationHeader(): string | null {
    const token = TavuApiClient.getAccessToken();
    return token ? `Bearer ${token}` : null;
  },

  getHeaders(isJson: boolean): Record<string, string> {
    const authorization = TavuApiClient.getAuthorizationHeader();
    const userUuid = TavuApiClient.getUserUuid();
    const advertisingId = TavuApiClient.getAdvertisingId();
    return {
      ...HeadersSingleton.get().getHeaders(),
      ...(authorization && {Authorization: authorization}),
      ...(isJson && {'Content-Type': 'application/json; charset=utf-8'}),
      ...(userUuid && {'user-uuid': userUuid}),
      ...(advertisingId && {'x-device-advert-id': advertisingId}),
    };
  },

  getUrlWithQueryString(url: string, query?: Query): string {
    if (!query) {
      return url;
    }
    const pairs = Object.entries(query)
      .filter((pair): pair is [string, string | number | boolean] => pair[1] !== undefined)
      .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(value)}`);
    return `${url}?${pairs.join('&')}`;
  },

  get<Answer = void>(url: string, query?: Query, eventName?: string) {
    const address = TavuApiClient.getUrlWithQueryString(url, query);
    return TavuApiClient.makeRequestInternal<Answer>('GET', address, undefined, false, eventName);
  },

  /** Members of the body that are undefined are left out of it; null ones are sent. */
  post<Answer = void>(url: string, body?: object, eventName?: string) {
    const text = body && JSON.stringify(body);
    return TavuApiClient.makeRequestInternal<Answer>('POST', url, text, true, eventName);
  },

  put<Answer = void>(url: string, body?: object, eventName?: string) {
    const text = body && JSON.stringify(body);
    return TavuApiClient.makeRequestInternal<Answer>('PUT', url, text, true, eventName);
  },

  delete<Answer = void>(url: string, eventName?: string, options?: Options) {
    return TavuApiClient.makeRequestInternal<Answer>(
      'DELETE',
      url,
      undefined,
      false,
      eventName,
      options,
    );
  },

  emitAnalyticEvent(name: string | undefined, status?: number, message?: string) {
    if (name) {
      const params = {status: status ? String(status) : '', message: message ?? ''};
      storeReference.dispatch(emitAnalyticEventAction({name, params}));
    }
  },

  async makeRequestInternal<Answer>(
    method: Method,
    url: string,
    body: string | undefined,
    isJson: boolean,
    eventName?: string,
    {timeoutMs = TIMEOUT_MS}: Options = {},
  ): Promise<ApiResponse<Answer>> {
    const token = TavuApiClient.getAccessToken();
    // An answer counts only while the token that it was asked with is held: what comes after a
    // logout belongs to somebody else than the person who is here now.
    const assertSameSession = () => {
      if (token && token !== TavuApiClient.getAccessToken()) {
        throw new SessionEnded();
      }
    };
    try {
      const headers = TavuApiClient.getHeaders(isJson);
      const response = await send<Answer>(url, {method, mode: 'cors', headers, body}, timeoutMs);
      assertSameSession();
      if (!response.ok) {
        response.refusal = handleError(response, `${method} ${url.split('?')[0]}`);
      }
      TavuApiClient.emitAnalyticEvent(eventName, response.status);
      return response;
    } catch (error) {
      assertSameSession();
      if (error instanceof SessionEnded) {
        throw error;
      }
      const status = error instanceof ApiError ? error.response?.status : undefined;
      const message = error instanceof Error ? error.message : String(error);
      TavuApiClient.emitAnalyticEvent(eventName, status, message);
      throw message === NETWORK_FAILURE ? new NoResponseError() : error;
    }
  },
};

/** Sends a request and reads its answer to the end, or fails with `NETWORK_FAILURE`. */
async function send<Answer>(
  url: string,
  request: RequestInit,
  timeoutMs: number,
): Promise<ApiResponse<Answer>> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeoutMs);
  try {
    const response = await fetch(url, {...request, signal: controller.signal});
    return {
      status: response.status,
      ok: response.ok,
      contentType: response.headers.get('Content-Type'),
      text: await response.text(),
    };
  } catch {
    throw new Error(NETWORK_FAILURE);
  } finally {
    clearTimeout(timer);
  }
}

function readErrorDetails(response: ApiResponse, request: string): ErrorDetails | undefined {
  if (!response.text) {
    return undefined;
  }
  try {
    return JSON.parse(response.text) ?? undefined;
  } catch {
    console.warn(`Error response body is invalid JSON: ${request} ${response.status}`);
    return undefined;
  }
}

/**
 * Turns a refused call into the error that tells why. Where a gate screen takes over, the gate is
 * raised and the error is returned instead of thrown.
 */
function handleError(response: ApiResponse, request: string): ApiError {
  const details = readErrorDetails(response, request);
  switch (response.status) {
    case 0:
      throw new NoResponseError(response);
    case 400: {
      if (details?.shouldForceUpgrade) {
        const error = new ForceUpgradeError(response, details);
        storeReference.dispatch(forceUpgrade(error));
        return error;
      }
      if (details?.exceededLimit) {
        const error = new AccountLimitExceededError(response, details);
        storeReference.dispatch(accountLimitExceededError(error));
        return error;
      }
      throw new BadInputError(response, details);
    }
    case 401:
      storeReference.dispatch(unauthenticated());
      throw new UnauthenticatedError(response, details);
    case 403: {
      if (!details) {
        return new GenericError(response);
      }
      if (details.fraud) {
        const error = new FraudError(response, details);
        storeReference.dispatch(fraud(error));
        return error;
      }
      const refusal = FORBIDDEN.find(([flag]) => details[flag]);
      throw refusal ? new refusal[1](response, details) : new AccountLocked(response, details);
    }
    case 409:
      throw new CurpExistsError(response, details);
    case 500:
      throw new InternalServerError(response);
    default:
      throw new GenericError(response, details);
  }
}
