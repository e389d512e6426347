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

const plastic = {key: 'plastic', isLocked: false, pin: '1290'};

/** What the back end says of the card. */
const hold = (members: object) => {
  const physicalCard = {...plastic, ...members};
  backEnd.answers[DETAILS] = {body: {virtualCard: null, physicalCard, balance: {}}};
};

beforeEach(() => {
  jest.useFakeTimers();
  document.body.replaceChildren();
  appNavigator.open('start');
  backEnd.open();
  backEnd.answers = {
    'v2/bootstrap': {body: {}},
    [LOCK]: {},
    [UNLOCK]: {},
    [CHANGE_PIN]: {},
  };
  hold({});
});

afterEach(() => jest.useRealTimers());

const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);
async function open() {
  const store = createSignedInStore();
  store.dispatch(actions.getUseEverywhereDetails());
  await wait(50);
  const getDetails = () => store.getState().useEverywhere.details;
  const changePin = async (pin: string, ms: number) => {
    store.dispatch(actions.setNewPin(pin));
    store.dispatch(actions.changePhysicalCardPin());
    await wait(ms);
  };
  return {store, getDetails, changePin};
}

test.each([
  ['frozen', () => actions.lockCard('plastic'), {isLocked: true}],
  ['given a new PIN', actions.changePhysicalCardPin, {pin: '7351'}],
])(
  'a card that was %s is shown so, also when the refresh fails or knows nothing of it',
  async (_, ask, change) => {
    const {store, getDetails} = await open();
    store.dispatch(actions.setNewPin('7351'));
    // An answer that was asked for before comes after.
    backEnd.answers[DETAILS] = {...backEnd.answers[DETAILS], delayMs: 3000};
    store.dispatch(actions.getUseEverywhereDetails());
    await wait(50);
    backEnd.answers[DETAILS] = {status: 500, body: {}};
    store.dispatch(ask());
    await wait(5000);
    expect(getDetails()?.physicalCard).toMatchObject(change);
    expect(readAlert()).toBe('');
  },
);

test('a request to freeze that is carried out after the one to unfreeze is made undone', async () => {
  const {store} = await open();
  backEnd.answers[LOCK] = {delayMs: 50_000};
  store.dispatch(actions.lockCard('plastic'));
  await wait(1000);
  store.dispatch(actions.unlockCard('plastic'));
  await wait(1000);
  hold({isLocked: true});
  await wait(20_000);
  expect(backEnd.countOf(UNLOCK)).toBe(2);
});

test('an old PIN whose answer was lost does not replace the new one', async () => {
  const {changePin} = await open();
  backEnd.answers[CHANGE_PIN] = {delayMs: 50_000};
  await changePin('1111', 9000);
  backEnd.answers[CHANGE_PIN] = {};
  await wait(3000);
  await changePin('2222', 2000);
  hold({pin: '1111'});
  await wait(2 * MINUTE_MS);
  const pins = backEnd.requests.filter(({path}) => path === CHANGE_PIN).map(({body}) => body);
  expect(pins.slice(0, 4)).toEqual(['1111', '1111', '2222', '2222'].map(pin => ({pin})));
});

test('who freezes one card hears what became of another', async () => {
  const {store} = await open();
  backEnd.answers[LOCK] = {delayMs: 50_000};
  backEnd.answers['use-everywhere/card/virtual/lock'] = {};
  store.dispatch(actions.lockCard('plastic'));
  store.dispatch(actions.lockCard('virtual'));
  await wait(21_000);
  expect(readAlert()).toMatch(/got no answer/);
});

test('what nobody can tell is said to be so, and what somebody else has done since stays', async () => {
  const {store} = await open();
  backEnd.answers[LOCK] = {delayMs: 50_000};
  backEnd.answers[DETAILS] = {status: 500, body: {}};
  store.dispatch(actions.lockCard('plastic'));
  await wait(21_000);
  expect(readAlert()).toMatch(/got no answer/);
  expect(store.getState().useEverywhere.unclearCards).toEqual(['physical']);

  backEnd.answers[LOCK] = {};
  hold({});
  await wait(5 * MINUTE_MS);
  store.dispatch(actions.lockCard('plastic'));
  await wait(5 * MINUTE_MS);
  expect(backEnd.countOf(LOCK)).toBe(3);
});
