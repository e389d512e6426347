import {withDefaults} from '#/api/applyDefaults';
import {isNetworkFailure, SessionEnded, SHORT_TIMEOUT_MS, send} from '#/api/client';
import {ApiError, NoResponseError, UnavailableError} from '#/api/errors';
import type {ApiResponse} from '#/api/response';
import {
  cartResponse,
  placedOrder,
  productCategories,
  productCollections,
  shippingOptions,
} from '#/api/responseDefaults';
import type {CommerceAddress, CommerceOrder} from '#/api/types/commerce';
import {storeReference} from '#/core/storeReference';
import type {TranslationKey} from '#/localisation/i18n';
import {randomUuid} from '#/platform/randomUuid';
import {settings} from '#/platform/settings';
import {wait} from '#/theme/wait';

const MAX_RETRIES = 3;
const RETRY_DELAY_MS = 400;
/**
 * The timeout for placing an order. It is long because after a timeout, the app has to check whether the
 * order exists.
 */
const ORDER_TIMEOUT_MS = 60_000;
const JSON_HEADERS = {Accept: 'application/json', 'Content-Type': 'application/json'};

let accessToken: string | null = null;

/** Exchanges the user's access token for a marketplace token. */
async function tavuAuth(tavuToken: string): Promise<void> {
  accessToken = null;
  const exchange = {
    method: 'POST',
    headers: JSON_HEADERS,
    body: JSON.stringify({auth_token: tavuToken}),
  };
  const address = `${settings.commerceAddress}/store/auth/tavu/token`;
  const {text} = await send(address, exchange, SHORT_TIMEOUT_MS);
  const record = parseRecord(text);
  accessToken = typeof record.access_token === 'string' ? record.access_token || null : null;
  if (!accessToken) {
    console.warn('Authentication error: the marketplace gave no token');
  }
}

function parseRecord(text: string): Record<string, unknown> {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}

const getTavuToken = () => storeReference.getState().auth.accessToken;

/**
 * Sends a request and retries it after failures. The retries have the same idempotency key, so the
 * marketplace processes the request only once.
 */
async function sendWithRetries<Data>(url: string, request: RequestInit, timeoutMs: number) {
  const tavuToken = getTavuToken();
  const end = Date.now() + timeoutMs;
  for (let retries = 0; ; retries++) {
    try {
      const response = await send<Data>(url, request, end - Date.now());
      if (response.status < 500) {
        return {...response, isRetry: retries > 0};
      }
      throw new UnavailableError(response);
    } catch (failure) {
      const error = isNetworkFailure(failure) ? new NoResponseError() : failure;
      if (!(error instanceof ApiError) || retries === MAX_RETRIES) {
        throw error;
      }
      await wait(RETRY_DELAY_MS * 2 ** retries);
      // Phones pause the app in the background, so hours may have passed.
      if (Date.now() >= end) {
        throw error;
      }
      if (getTavuToken() !== tavuToken) {
        throw new SessionEnded();
      }
    }
  }
}

async function exchangeToken() {
  const tavuToken = getTavuToken();
  if (!tavuToken) {
    throw new SessionEnded();
  }
  await tavuAuth(tavuToken).catch(error => {
    throw isNetworkFailure(error) ? new NoResponseError() : error;
  });
}

/**
 * Returns the error for a rejected request. `refusalKey` is the translation key of the message for the user,
 * because the marketplace's own messages are for developers. If `isOutcomeUnknown`, an earlier attempt may have
 * succeeded.
 */
function toError(response: ApiResponse, isOutcomeUnknown: boolean, refusalKey?: TranslationKey) {
  // A 401 says nothing about the product or the order, so the user sees a general message.
  const key = response.status === 401 ? undefined : refusalKey;
  return new ApiError('The marketplace refused', isOutcomeUnknown, response, undefined, key);
}

async function request<Data = unknown>(
  method: 'GET' | 'POST',
  path: string,
  body?: object,
  refusalKey?: TranslationKey,
  timeoutMs = SHORT_TIMEOUT_MS,
): Promise<ApiResponse<Data>> {
  const key = method === 'POST' ? {'Idempotency-Key': randomUuid()} : undefined;
  const attempt = () =>
    sendWithRetries<Data>(
      `${settings.commerceAddress}${path}`,
      {
        method,
        headers: {...JSON_HEADERS, ...key, Authorization: `Bearer ${accessToken}`},
        body: body && JSON.stringify(body),
      },
      timeoutMs,
    );
  if (!accessToken) {
    await exchangeToken();
  }
  let response = await attempt();
  let {isRetry} = response;
  if (response.status === 401) {
    await exchangeToken();
    response = await attempt();
    isRetry ||= response.isRetry;
  }
  if (!response.ok) {
    throw toError(response, isRetry && method === 'POST', refusalKey);
  }
  // Set the content type that the app expects. The marketplace adds a character set to it.
  return {...response, contentType: response.text ? 'application/json' : null};
}

const cartPath = (cartId: string) => `/store/carts/${encodeURIComponent(cartId)}`;
const withQuery = (path: string, query: Record<string, string>) =>
  `${path}?${new URLSearchParams(query)}`;

/** The client for the marketplace's own back end, which has the catalogue, carts and orders. */
export const MarketplaceApiClient = {
  tavuAuth,
  getAccessToken: () => accessToken,
  forgetAccessToken() {
    accessToken = null;
  },

  carts: {
    create: (body: {items: {variant_id: string; quantity: number}[]}) =>
      withDefaults(
        cartResponse,
        request('POST', '/store/carts', body, 'marketplace_variant_refused'),
      ),
    update: (cartId: string, body: {shipping_address: CommerceAddress}) =>
      request('POST', cartPath(cartId), body),
    retrieve: (cartId: string) => withDefaults(cartResponse, request('GET', cartPath(cartId))),
    addShippingMethod: (cartId: string, optionId: string) =>
      request('POST', `${cartPath(cartId)}/shipping-methods`, {option_id: optionId}),
    createPaymentSessions: (cartId: string) =>
      request('POST', `${cartPath(cartId)}/payment-sessions`),
    setPaymentSession: (cartId: string) =>
      request('POST', `${cartPath(cartId)}/payment-session`, {provider_id: 'tavu'}),
    updatePaymentSession: (cartId: string, loanUuid: string) =>
      request('POST', `${cartPath(cartId)}/payment-sessions/tavu`, {
        data: {loan_uuid: loanUuid},
      }),
    complete: (cartId: string) =>
      withDefaults(
        placedOrder,
        request(
          'POST',
          `${cartPath(cartId)}/complete`,
          undefined,
          'marketplace_order_declined',
          ORDER_TIMEOUT_MS,
        ),
      ),
  },

  shippingOptions: {
    listCartOptions: (cartId: string) =>
      withDefaults(
        shippingOptions,
        request('GET', `/store/shipping-options/${encodeURIComponent(cartId)}`),
      ),
  },

  orders: {
    retrieveByCartId: (cartId: string, query: Record<string, string> = {}) =>
      request<{order: CommerceOrder}>(
        'GET',
        withQuery(`/store/orders/cart/${encodeURIComponent(cartId)}`, query),
      ),
  },

  productCategories: {
    list: (query?: Record<string, string>) =>
      withDefaults(
        productCategories,
        request(
          'GET',
          query ? withQuery('/store/product-categories', query) : '/store/product-categories',
        ),
      ),
  },

  collections: {
    list: (limit: number) =>
      withDefaults(
        productCollections,
        request('GET', withQuery('/store/collections', {limit: String(limit)})),
      ),
  },
};
