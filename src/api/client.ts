import {PIN} from '#/api/endpoints';
import {ApiError, NoResponseError} from '#/api/errors';
import {handleError} from '#/api/handleError';
import {HeadersSingleton} from '#/api/headers';
import type {ApiResponse} from '#/api/response';
import {emitAnalyticEventAction, type RequestEventName} from '#/core/analytics';
import {setBackEndTime} from '#/core/backEndTime';
import {storeReference} from '#/core/storeReference';

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';
type Query = Record<string, string | number | boolean | undefined>;

const TIMEOUT_MS = 60_000;
export const SHORT_TIMEOUT_MS = 15_000;

const NETWORK_FAILURE = 'Network request failed';

/** Thrown by a request if the user logs out before the response arrives. */
export class SessionEnded extends Error {}

let session = new AbortController();

/** Aborts all requests when a session ends, so that the next user doesn't wait for them. */
export function abortRequests() {
  session.abort();
  session = new AbortController();
}

const createMethods = (timeoutMs: number) => ({
  get<Data = void>(url: string, query?: Query, eventName?: RequestEventName) {
    const address = TavuApiClient.getUrlWithQueryString(url, query);
    return TavuApiClient.makeRequestInternal<Data>('GET', address, undefined, eventName, timeoutMs);
  },

  /** Members of the body that are undefined aren't sent. Null is sent. */
  post<Data = void>(url: string, body?: object, eventName?: RequestEventName) {
    return TavuApiClient.makeRequestInternal<Data>('POST', url, body, eventName, timeoutMs);
  },
});

/** The REST client for the back end. The requests are in the other files of this folder. */
export const TavuApiClient = {
  ...createMethods(TIMEOUT_MS),

  getAccessToken: () => storeReference.getState().auth.accessToken,

  getHeaders(isJson: boolean): Record<string, string> {
    const {accessToken, advertisingId, temporaryUserUuid} = storeReference.getState().auth;
    return {
      ...HeadersSingleton.getHeaders(),
      ...(accessToken && {Authorization: `Bearer ${accessToken}`}),
      ...(isJson && {'Content-Type': 'application/json; charset=utf-8'}),
      ...(temporaryUserUuid && {'user-uuid': temporaryUserUuid}),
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

  put<Data = void>(url: string, body?: object, eventName?: RequestEventName) {
    return TavuApiClient.makeRequestInternal<Data>('PUT', url, body, eventName);
  },

  delete<Data = void>(url: string, eventName?: RequestEventName) {
    return TavuApiClient.makeRequestInternal<Data>('DELETE', url, undefined, eventName);
  },

  emitAnalyticEvent(name: RequestEventName | undefined, status?: number, message?: string) {
    if (name) {
      const params = {status: status ? String(status) : '', message: message ?? ''};
      storeReference.dispatch(emitAnalyticEventAction({name, params}));
    }
  },

  async makeRequestInternal<Data>(
    method: Method,
    url: string,
    body: object | undefined,
    eventName?: RequestEventName,
    timeoutMs = TIMEOUT_MS,
  ): Promise<ApiResponse<Data>> {
    const token = TavuApiClient.getAccessToken();
    try {
      const request: RequestInit = {
        method,
        mode: 'cors',
        headers: TavuApiClient.getHeaders(method === 'POST' || method === 'PUT'),
        body: body && JSON.stringify(body),
      };
      const response = await send<Data>(url, request, timeoutMs);
      if (!response.ok) {
        // A 401 to a change of the PIN only means that the current PIN was wrong.
        const canEndSession = url !== PIN && token === TavuApiClient.getAccessToken();
        response.refusal = handleError(response, eventName ?? method, canEndSession);
      }
      TavuApiClient.emitAnalyticEvent(eventName, response.status);
      return response;
    } catch (error) {
      if (error instanceof SessionEnded) {
        throw error;
      }
      const status = error instanceof ApiError ? error.response?.status : undefined;
      const message = error instanceof Error ? error.message : String(error);
      TavuApiClient.emitAnalyticEvent(eventName, status, message);
      throw isNetworkFailure(error) ? new NoResponseError() : error;
    }
  },
};

/**
 * Sends requests with a short timeout, so that the user can retry sooner. Only for requests that can be
 * repeated without harm, such as reads, loan offers and logins.
 */
export const shortTimeout = createMethods(SHORT_TIMEOUT_MS);

export const isNetworkFailure = (error: unknown): boolean =>
  error instanceof Error && error.message === NETWORK_FAILURE;

/**
 * Sends a request and reads the whole response. If the user logs out meanwhile, throws `SessionEnded`. If
 * there is no complete response, throws an error with the message `NETWORK_FAILURE`.
 */
export async function send<Data>(
  url: string,
  request: RequestInit,
  timeoutMs: number,
): Promise<ApiResponse<Data>> {
  const {signal} = session;
  const controller = new AbortController();
  const abort = () => controller.abort();
  const timer = setTimeout(abort, timeoutMs);
  signal.addEventListener('abort', abort);
  try {
    // Without this header, the phone could cache responses, including card numbers.
    const headers = {...request.headers, 'Cache-Control': 'no-store'};
    const response = await fetch(url, {...request, headers, signal: controller.signal});
    const {status, ok} = response;
    const contentType = response.headers.get('Content-Type');
    const text = await response.text();
    // On Android, reading the text of an aborted request doesn't fail, but returns only a part of the text. A
    // web page instead of JSON comes from the login page of a Wi-Fi network, or from a wrong URL in the
    // settings. The content type isn't enough to detect a page, because many servers also send it with an
    // empty body.
    const isPage = ok && contentType?.startsWith('text/html') && /^\s*</.test(text);
    if (controller.signal.aborted || isPage) {
      throw new Error('The response is incomplete or not from the back end');
    }
    setBackEndTime(response.headers.get('Date'));
    return {status, ok, contentType, text};
  } catch {
    throw signal.aborted ? new SessionEnded() : new Error(NETWORK_FAILURE);
  } finally {
    clearTimeout(timer);
    signal.removeEventListener('abort', abort);
  }
}
