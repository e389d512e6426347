import {getFailure, isStale, recordsChanged} from '#/core/cachedRecords';
import {hostToasts} from '#/core/toasts';
import {getCards, getPaymentPart} from '#/credit/actions';
import {getReferralsProgramInfo} from '#/features/referrals/actions';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';

const CARDS = 'cards';
const DEBT = 'v2/app/repayment/make-payment-details';
const PROGRAMME = 'user/referrals/info';
const cardsResponse = {body: [{uuid: 'card', brand: 'Visa', lastFourDigits: '4242'}]};

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  backEnd.responses['v2/bootstrap'] = {body: {}};
  backEnd.responses[CARDS] = cardsResponse;
});

afterEach(() => jest.useRealTimers());

test('a changed record is stale, and is refetched until a fetch succeeds', async () => {
  const store = createSignedInStore();
  const areCardsStale = () => isStale(store.getState(), 'debitCards');
  store.dispatch(recordsChanged(['debitCards']));
  await wait();
  // A record that was never fetched isn't refetched.
  expect(backEnd.countRequestsTo(CARDS)).toBe(0);
  expect(areCardsStale()).toBe(false);

  store.dispatch(getCards());
  await wait();
  backEnd.responses[CARDS] = {status: 500};
  store.dispatch(recordsChanged(['debitCards']));
  await wait();
  expect(backEnd.countRequestsTo(CARDS)).toBe(2);
  expect(areCardsStale()).toBe(true);

  backEnd.responses[CARDS] = cardsResponse;
  store.dispatch(gotBootstrapResponse({}));
  await wait();
  expect(areCardsStale()).toBe(false);
  const count = backEnd.countRequestsTo(CARDS);
  store.dispatch(gotBootstrapResponse({}));
  await wait();
  expect(backEnd.countRequestsTo(CARDS)).toBe(count);
});

test('a failed refetch leaves a record stale, and is retried without a toast', async () => {
  const showToast = jest.fn();
  const stop = hostToasts(showToast);
  const store = createSignedInStore();
  const areCardsStale = () => isStale(store.getState(), 'debitCards');
  const fetchCards = async () => {
    store.dispatch(getCards());
    await wait();
  };
  await fetchCards();
  backEnd.responses[CARDS] = {status: 500};
  await fetchCards();
  expect(areCardsStale()).toBe(true);
  store.dispatch(recordsChanged(['debitCards']));
  await wait();
  expect(areCardsStale()).toBe(true);
  // The background refetch shows no toast.
  expect(showToast).toHaveBeenCalledTimes(1);
  stop();
  backEnd.responses[CARDS] = cardsResponse;
  store.dispatch(gotBootstrapResponse({}));
  await wait();
  expect(areCardsStale()).toBe(false);
});

test('an error stays during a background refetch, and disappears while the user waits for it', async () => {
  const store = createSignedInStore();
  const getMessage = () => getFailure(store.getState(), 'programme')?.message;
  const reject = (message: string) => ({status: 400, body: {message}, delayMs: 100});
  backEnd.responses[PROGRAMME] = reject('First');
  store.dispatch(getReferralsProgramInfo());
  await wait(150);
  expect(getMessage()).toBe('First');

  backEnd.responses[PROGRAMME] = reject('Second');
  store.dispatch(recordsChanged(['programme']));
  await wait();
  expect(getMessage()).toBe('First');
  store.dispatch(getReferralsProgramInfo());
  expect(getMessage()).toBeUndefined();
  await wait(100);
  expect(getMessage()).toBe('Second');
  expect(backEnd.countRequestsTo(PROGRAMME)).toBe(2);
});

test('a rejected fetch is not retried with the bootstrap payload', async () => {
  const store = createSignedInStore();
  backEnd.responses[PROGRAMME] = {status: 400, body: {message: 'Rejected'}};
  store.dispatch(getReferralsProgramInfo());
  await wait();
  store.dispatch(gotBootstrapResponse({}));
  await wait();
  expect(backEnd.countRequestsTo(PROGRAMME)).toBe(1);
});

test('a failed first fetch is retried, and the record does not count as stale', async () => {
  const store = createSignedInStore();
  backEnd.responses[PROGRAMME] = {status: 500};
  store.dispatch(getReferralsProgramInfo());
  await wait();
  expect(isStale(store.getState(), 'programme')).toBe(false);
  store.dispatch(gotBootstrapResponse({}));
  await wait();
  expect(backEnd.countRequestsTo(PROGRAMME)).toBe(2);
  backEnd.responses[PROGRAMME] = {body: {}};
  store.dispatch(gotBootstrapResponse({}));
  await wait();
  expect(store.getState().referral.programInfo).not.toBeNull();
  expect(getFailure(store.getState(), 'programme')).toBeUndefined();
});

test('concurrent callers share one request, which is repeated if the record has changed meanwhile', async () => {
  const store = createSignedInStore();
  const fetchCards = () => store.dispatch(getCards());
  backEnd.responses[CARDS] = {...cardsResponse, delayMs: 100};
  fetchCards();
  await wait();
  fetchCards();
  store.dispatch(gotBootstrapResponse({}));
  await wait(200);
  expect(backEnd.countRequestsTo(CARDS)).toBe(1);

  fetchCards();
  await wait();
  store.dispatch(recordsChanged(['debitCards']));
  fetchCards();
  await wait(60);
  expect(isStale(store.getState(), 'debitCards')).toBe(true);
  await wait(200);
  expect(backEnd.countRequestsTo(CARDS)).toBe(3);
  expect(isStale(store.getState(), 'debitCards')).toBe(false);
});

test('if a fetch has no response after 15 seconds, another fetch can start', async () => {
  const store = createSignedInStore();
  backEnd.responses[CARDS] = {...cardsResponse, delayMs: 50_000};
  store.dispatch(getCards());
  await wait(20_000);
  backEnd.responses[CARDS] = cardsResponse;
  store.dispatch(getCards());
  await wait();
  expect(store.getState().repayment.cards).toHaveLength(1);
});

test('a record that two requests fetch at the same time is fetched once by each', async () => {
  const store = createSignedInStore();
  backEnd.responses[DEBT] = {body: {cards: cardsResponse.body}, delayMs: 10};
  store.dispatch(getCards());
  store.dispatch(getPaymentPart('debt'));
  await wait();
  expect([CARDS, DEBT].map(backEnd.countRequestsTo)).toEqual([1, 1]);
});
