import {isStale} from '#/core/cachedRecords';
import {cameToFront} from '#/core/cameToFront';
import {bootstrap} from '#/session/bootstrap/actions';
import {readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import * as actions from './actions';

const DETAILS = 'user/use-everywhere/details';
const LOCK = 'use-everywhere/card/plastic/lock';
const UNLOCK = 'use-everywhere/card/plastic/unlock';
const CHANGE_PIN = 'use-everywhere/physical-card/change-pin';
const MINUTE_MS = 60_000;

const unlockedCard = {key: 'plastic', isLocked: false, pin: '1290'};

/** Sets the physical card that the back end returns. */
const setBackEndCards = (members: object) => {
  const physicalCard = {...unlockedCard, ...members};
  backEnd.responses[DETAILS] = {body: {virtualCard: null, physicalCard, balance: {}}};
};

beforeEach(() => {
  jest.useFakeTimers();
  document.body.replaceChildren();
  appNavigator.open('start');
  backEnd.open();
  backEnd.responses = {
    'v2/bootstrap': {body: {}},
    [LOCK]: {},
    [UNLOCK]: {},
    [CHANGE_PIN]: {},
  };
  setBackEndCards({});
});

afterEach(() => jest.useRealTimers());

const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);
async function open() {
  const store = createSignedInStore();
  store.dispatch(actions.getUseEverywhereDetails());
  await wait(50);
  const getDetails = () => store.getState().useEverywhere.details;
  return {store, getDetails};
}

test.each([
  ['locked', () => actions.lockCard('plastic'), {isLocked: true}],
  ['given a new PIN', actions.changePhysicalCardPin, {pin: '7351'}],
])(
  'a card that was %s shows the change even if the refetch fails',
  async (_, createAction, change) => {
    const {store, getDetails} = await open();
    store.dispatch(actions.setNewPin('7351'));
    // The back end sent this response before the change, but the app receives it afterwards.
    backEnd.responses[DETAILS] = {...backEnd.responses[DETAILS], delayMs: 3000};
    store.dispatch(actions.getUseEverywhereDetails());
    await wait(50);
    backEnd.responses[DETAILS] = {status: 500, body: {}};
    store.dispatch(createAction());
    await wait(5000);
    expect(getDetails()?.physicalCard).toMatchObject(change);
    expect(readAlert()).toBe('');
  },
);

test('a card that was unlocked here and then locked on another phone is shown as locked', async () => {
  setBackEndCards({isLocked: true});
  const {store, getDetails} = await open();
  backEnd.responses[UNLOCK] = {delayMs: 50_000};
  store.dispatch(actions.unlockCard('plastic'));
  await wait(11_000);
  setBackEndCards({isLocked: false});
  await wait(9000);
  expect(readAlert()).toBe('');
  expect(getDetails()?.physicalCard?.isLocked).toBe(false);

  setBackEndCards({isLocked: true});
  store.dispatch(cameToFront());
  await wait(5 * MINUTE_MS);
  expect(getDetails()?.physicalCard?.isLocked).toBe(true);
  expect(backEnd.countRequestsTo(UNLOCK)).toBe(1);
});

test('a failed refetch when the app comes to the front does not mark the card as stale', async () => {
  const {store, getDetails} = await open();
  store.dispatch(bootstrap());
  await wait(50);
  backEnd.responses[DETAILS] = {status: 500, delayMs: 5000};
  store.dispatch(cameToFront());
  await wait(4000);
  const isCardStale = () => isStale(store.getState(), 'card');
  expect(isCardStale()).toBe(false);
  await wait(4000);
  expect(isCardStale()).toBe(false);

  setBackEndCards({isLocked: true});
  store.dispatch(cameToFront());
  await wait(50);
  expect(getDetails()?.physicalCard?.isLocked).toBe(true);
});

test('a card is shown as locked if the back end processes the lock after a newer unlock', async () => {
  const {store, getDetails} = await open();
  backEnd.responses[LOCK] = {delayMs: 50_000};
  store.dispatch(actions.lockCard('plastic'));
  await wait(1000);
  store.dispatch(actions.unlockCard('plastic'));
  await wait(1000);
  setBackEndCards({isLocked: true});
  await wait(20_000);
  expect(getDetails()?.physicalCard?.isLocked).toBe(true);
});

test('locking a second card does not suppress the alert about the first card', async () => {
  const {store} = await open();
  backEnd.responses[LOCK] = {delayMs: 50_000};
  backEnd.responses['use-everywhere/card/virtual/lock'] = {};
  store.dispatch(actions.lockCard('plastic'));
  store.dispatch(actions.lockCard('virtual'));
  await wait(21_000);
  expect(readAlert()).toMatch(/may still be active/);
});

test('pressing twice to lock a card does not show it as locked before the back end responds', async () => {
  const {store, getDetails} = await open();
  backEnd.responses[LOCK] = {delayMs: 50_000};
  backEnd.responses[DETAILS] = {delayMs: 50_000};
  store.dispatch(actions.lockCard('plastic'));
  await wait(2000);
  store.dispatch(actions.lockCard('plastic'));
  await wait(1000);
  expect(getDetails()?.physicalCard?.isLocked).toBe(false);
});
