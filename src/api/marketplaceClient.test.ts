import {SessionEnded} from '#/api/client';
import {isOutcomeUnknown, NoResponseError} from '#/api/errors';
import {logOutRequestCompleted, setCredentials} from '#/session/auth/actions';
import {createStore} from '#/testing/store';
import {MarketplaceApiClient} from './marketplaceClient';

interface Sent {
  path: string;
  token?: string;
}

let sent: Sent[];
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
    const answer = isExchange ? {access_token: `shop ${token}`} : {};
    return {
      status,
      ok: status < 300,
      headers: {get: () => 'application/json'},
      text: async () => JSON.stringify(answer),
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
const exchange = (token: string) => ({path: 'auth/tavu/token', token});
const ask = (person: string) => ({path: 'carts/1', token: `Bearer shop ${person}`});

test('the token is exchanged for the first request, and again when it has run out', async () => {
  const {retrieve} = MarketplaceApiClient.carts;
  await retrieve('1');
  await retrieve('1');
  expect(sent).toEqual([exchange('ana'), ask('ana'), ask('ana')]);

  sent = [];
  statuses = [401];
  await retrieve('1');
  expect(sent).toEqual([ask('ana'), exchange('ana'), ask('ana')]);
});

test('the next user does not shop with the previous token', async () => {
  await MarketplaceApiClient.carts.retrieve('1');
  store.dispatch(logOutRequestCompleted());
  signIn('iker');
  sent = [];
  await MarketplaceApiClient.carts.retrieve('1');
  expect(sent).toEqual([exchange('iker'), ask('iker')]);
});

test('a request to a busy marketplace is in doubt, one that it refuses is not', async () => {
  jest.useFakeTimers();
  const fail = async (...answers: number[]) => {
    statuses = answers;
    const failure = MarketplaceApiClient.carts.complete('1').catch(error => error);
    await jest.advanceTimersByTimeAsync(10_000);
    return isOutcomeUnknown(await failure);
  };
  expect(await fail(503, 503, 503, 503)).toBe(true);
  expect(await fail(503, 409)).toBe(false);
});

test.each([
  ['a step on the way to an order', MarketplaceApiClient.carts.retrieve, 15_000],
  ['an order', MarketplaceApiClient.carts.complete, 60_000],
])('who gets no answer to %s is not kept waiting by further tries', async (_, ask, longestMs) => {
  jest.useFakeTimers();
  const fetchOnce = global.fetch;
  global.fetch = (async (url: string, request: RequestInit) => {
    const answer = await fetchOnce(url, request);
    if (url.includes('/carts/')) {
      await new Promise((_, reject) => request.signal?.addEventListener('abort', reject));
    }
    return answer;
  }) as never;
  const end = jest.fn();
  ask('1').catch(end);
  await jest.advanceTimersByTimeAsync(longestMs - 1000);
  expect(end).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1500);
  expect(end).toHaveBeenCalledWith(expect.any(NoResponseError));
});

test('a request is not tried again after the session in which it was made', async () => {
  jest.useFakeTimers();
  statuses = [503, 200];
  const request = MarketplaceApiClient.carts.complete('1').catch(error => error);
  await jest.advanceTimersByTimeAsync(100);
  store.dispatch(logOutRequestCompleted());
  signIn('iker');
  await jest.advanceTimersByTimeAsync(1000);
  expect(await request).toBeInstanceOf(SessionEnded);
  expect(sent.filter(({path}) => path === 'carts/1/complete')).toHaveLength(1);
});
