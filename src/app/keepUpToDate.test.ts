import {cameToFront} from '#/core/cameToFront';
import {isOld, touched} from '#/core/upToDate';
import {getCards} from '#/credit/actions';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';

const CARDS = 'cards';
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
  const areCardsOld = () => isOld(store.getState(), 'debitCards');
  store.dispatch(touched(['debitCards']));
  await wait();
  // Nobody has asked for them yet.
  expect(backEnd.countOf(CARDS)).toBe(0);
  expect(areCardsOld()).toBe(false);

  store.dispatch(getCards());
  await wait();
  backEnd.answers[CARDS] = {status: 500};
  store.dispatch(touched(['debitCards']));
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

test('an answer that was on its way during a change is old', async () => {
  const store = createSignedInStore();
  backEnd.answers[CARDS] = {...answered, delayMs: 100};
  store.dispatch(getCards());
  await wait();
  store.dispatch(touched(['debitCards']));
  await jest.advanceTimersByTimeAsync(60);
  expect(isOld(store.getState(), 'debitCards')).toBe(true);
});
