import {SessionEnded} from '#/api/client';
import {isOutcomeUnknown, NoResponseError, UnavailableError} from '#/api/errors';
import {logOutRequestCompleted, setCredentials} from '#/session/auth/actions';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {MarketplaceApiClient} from './marketplaceClient';

interface SentRequest {
  path: string;
  token?: string;
}

let sent: SentRequest[];
let statuses: number[];
let store: ReturnType<typeof createStore>;

beforeEach(() => {
  sent = [];
  statuses = [];
  global.fetch = (async (url: string, {headers, body}: RequestInit) => {
    const path = url.replace(/^.*\/store\//, '');
    const isExchange = path === 'auth/tavu/token';
    const token = isExchange
      ? JSON.parse(String(body)).auth_token
      : (headers as Record<string, string>).Authorization;
    sent.push({path, token});
    const status = isExchange ? 200 : (statuses.shift() ?? 200);
    const response = isExchange ? {access_token: `shop ${token}`} : {};
    return {
      status,
      ok: status < 300,
      headers: {get: () => 'application/json'},
      text: async () => JSON.stringify(response),
    };
  }) as never;
  store = createStore();
  signIn('ana');
});

afterEach(() => {
  store.dispatch(logOutRequestCompleted());
  jest.useRealTimers();
});

const signIn = (accessToken: string) =>
  store.dispatch(setCredentials({accessToken, authAction: 'API'}));
const tokenRequest = (token: string) => ({path: 'auth/tavu/token', token});
const cartRequest = (userToken: string) => ({path: 'carts/1', token: `Bearer shop ${userToken}`});

test('the marketplace client fetches a token before the first request and after a 401', async () => {
  const {retrieve} = MarketplaceApiClient.carts;
  await retrieve('1');
  await retrieve('1');
  expect(sent).toEqual([tokenRequest('ana'), cartRequest('ana'), cartRequest('ana')]);

  sent = [];
  statuses = [401];
  await retrieve('1');
  expect(sent).toEqual([cartRequest('ana'), tokenRequest('ana'), cartRequest('ana')]);
});

test('after a logout, the marketplace client fetches a new token for the next user', async () => {
  await MarketplaceApiClient.carts.retrieve('1');
  store.dispatch(logOutRequestCompleted());
  signIn('iker');
  sent = [];
  await MarketplaceApiClient.carts.retrieve('1');
  expect(sent).toEqual([tokenRequest('iker'), cartRequest('iker')]);
});

test('an order that is rejected with a 409 may have been placed if an earlier attempt got a 503', async () => {
  jest.useFakeTimers();
  const fail = async (...responses: number[]) => {
    statuses = responses;
    const failure = MarketplaceApiClient.carts.complete('1').catch(error => error);
    await wait(10_000);
    return isOutcomeUnknown(await failure);
  };
  expect(await fail(503, 503, 503, 503)).toBe(true);
  expect(await fail(503, 409)).toBe(true);
  expect(await fail(409)).toBe(false);
});

test.each([
  ['a request for the cart', MarketplaceApiClient.carts.retrieve, 15_000],
  ['an order', MarketplaceApiClient.carts.complete, 60_000],
])('%s fails after its timeout despite the retries', async (_, sendRequest, timeoutMs) => {
  jest.useFakeTimers();
  const fetchOnce = global.fetch;
  global.fetch = (async (url: string, request: RequestInit) => {
    const response = await fetchOnce(url, request);
    if (url.includes('/carts/')) {
      await new Promise((_, reject) => request.signal?.addEventListener('abort', reject));
    }
    return response;
  }) as never;
  const onFailure = jest.fn();
  sendRequest('1').catch(onFailure);
  await wait(timeoutMs - 1000);
  expect(onFailure).not.toHaveBeenCalled();
  await wait(1500);
  expect(onFailure).toHaveBeenCalledWith(expect.any(NoResponseError));
});

function changeUser() {
  store.dispatch(logOutRequestCompleted());
  signIn('iker');
}

test.each([
  ['a logout', changeUser, SessionEnded],
  ['an hour in the background', () => jest.setSystemTime(Date.now() + 3_600_000), UnavailableError],
])('a failed order is not sent again after %s', async (_, interrupt, error) => {
  jest.useFakeTimers();
  statuses = [503, 200];
  const request = MarketplaceApiClient.carts.complete('1').catch(failure => failure);
  await wait(100);
  interrupt();
  await wait(1000);
  expect(await request).toBeInstanceOf(error);
  expect(sent.filter(({path}) => path === 'carts/1/complete')).toHaveLength(1);
});
