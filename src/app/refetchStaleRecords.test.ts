import {isChanged, isStale, recordsChanged} from '#/core/cachedRecords';
import {cameToFront} from '#/core/cameToFront';
import {getCards} from '#/credit/actions';
import {getReferralsProgramInfo} from '#/features/referrals/actions';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';

const CARDS = 'cards';
const PROGRAMME = 'user/referrals/info';
const answered = {body: [{uuid: 'card', brand: 'Visa', lastFourDigits: '4242'}]};

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  backEnd.answers['v2/bootstrap'] = {body: {}};
  backEnd.answers[CARDS] = answered;
});

afterEach(() => jest.useRealTimers());

const wait = () => jest.advanceTimersByTimeAsync(50);

test('what was changed is fetched again until that succeeds, and is old until then', async () => {
  const store = createSignedInStore();
  const areCardsOld = () => isStale(store.getState(), 'debitCards');
  store.dispatch(recordsChanged(['debitCards']));
  await wait();
  // Nobody has asked for them yet.
  expect(backEnd.countOf(CARDS)).toBe(0);
  expect(areCardsOld()).toBe(false);

  store.dispatch(getCards());
  await wait();
  backEnd.answers[CARDS] = {status: 500};
  store.dispatch(recordsChanged(['debitCards']));
  await wait();
  expect(backEnd.countOf(CARDS)).toBe(2);
  expect(areCardsOld()).toBe(true);

  backEnd.answers[CARDS] = answered;
  store.dispatch(cameToFront());
  await wait();
  expect(areCardsOld()).toBe(false);
  const count = backEnd.countOf(CARDS);
  store.dispatch(cameToFront());
  await wait();
  expect(backEnd.countOf(CARDS)).toBe(count);
});

test('a refresh that failed is made up for, and changes nothing', async () => {
  const store = createSignedInStore();
  const read = () => [isStale, isChanged].map(ask => ask(store.getState(), 'debitCards'));
  const ask = async () => {
    store.dispatch(getCards());
    await wait();
  };
  await ask();
  backEnd.answers[CARDS] = {status: 500};
  await ask();
  expect(read()).toEqual([true, false]);
  store.dispatch(recordsChanged(['debitCards']));
  await wait();
  expect(read()).toEqual([true, true]);
  backEnd.answers[CARDS] = answered;
  store.dispatch(cameToFront());
  await wait();
  expect(read()).toEqual([false, false]);
});

test('a caller that waits for a background fetch gets its error, without a request of its own', async () => {
  const store = createSignedInStore();
  backEnd.answers[PROGRAMME] = {status: 500, delayMs: 1000};
  store.dispatch(getReferralsProgramInfo('quietly'));
  store.dispatch(getReferralsProgramInfo());
  await jest.advanceTimersByTimeAsync(3000);
  expect(store.getState().referral.error).not.toBe('');
  expect(backEnd.countOf(PROGRAMME)).toBe(1);
});

test('what could not be had at first is asked for again, and is not old', async () => {
  const store = createSignedInStore();
  backEnd.answers[PROGRAMME] = {status: 500};
  store.dispatch(getReferralsProgramInfo('quietly'));
  await wait();
  expect(isStale(store.getState(), 'programme')).toBe(false);
  store.dispatch(cameToFront());
  await wait();
  expect(backEnd.countOf(PROGRAMME)).toBe(2);
  expect(store.getState().referral.error).toBe('');
  backEnd.answers[PROGRAMME] = {body: {}};
  store.dispatch(cameToFront());
  await wait();
  expect(store.getState().referral.programInfo).not.toBeNull();
});

test('a record that is on its way is asked for once, and once more if it was changed meanwhile', async () => {
  const store = createSignedInStore();
  const ask = () => store.dispatch(getCards());
  backEnd.answers[CARDS] = {...answered, delayMs: 100};
  ask();
  await wait();
  ask();
  store.dispatch(cameToFront());
  await jest.advanceTimersByTimeAsync(200);
  expect(backEnd.countOf(CARDS)).toBe(1);

  ask();
  await wait();
  store.dispatch(recordsChanged(['debitCards']));
  ask();
  await jest.advanceTimersByTimeAsync(60);
  expect(isStale(store.getState(), 'debitCards')).toBe(true);
  await jest.advanceTimersByTimeAsync(200);
  expect(backEnd.countOf(CARDS)).toBe(3);
  expect(isStale(store.getState(), 'debitCards')).toBe(false);
});

test('an answer that never comes is not waited for', async () => {
  const store = createSignedInStore();
  backEnd.answers[CARDS] = {...answered, delayMs: 50_000};
  store.dispatch(getCards());
  await jest.advanceTimersByTimeAsync(20_000);
  backEnd.answers[CARDS] = answered;
  store.dispatch(getCards());
  await wait();
  expect(store.getState().repayment.cards).toHaveLength(1);
});
