import {bootstrap} from '#/session/bootstrap/actions';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {getLateFeeProtectionDetails, optInLateFeeProtection} from './actions';

const DETAILS = 'v2/app/late-fee-protection';
const OPT_IN = 'late-fee-protection/opt-in';
const card = {uuid: 'card', brand: 'Visa', lastFourDigits: '4242'};
const details = (selectedCard?: typeof card) => ({
  body: {
    isEnabled: Boolean(selectedCard),
    selectedCard,
    lateFeesAvoidedContainer: {},
    optOutAlert: {},
  },
});

beforeEach(() => {
  jest.useFakeTimers();
  appNavigator.open('SetLateFeeProtectionCard');
  backEnd.open();
  backEnd.answers = {[DETAILS]: details(), [OPT_IN]: {}, 'v2/bootstrap': {body: {}}};
});

afterEach(() => jest.useRealTimers());

const wait = (milliseconds = 20) => jest.advanceTimersByTimeAsync(milliseconds);
const readAlert = () => document.querySelector('dialog')?.textContent ?? '';

/** Somebody who has seen that the protection is off. */
async function open() {
  const store = createSignedInStore();
  store.dispatch(getLateFeeProtectionDetails());
  await wait();
  expect(store.getState().lateFeeProtection.payload?.isEnabled).toBe(false);
  return store;
}

test('what was known before the card was chosen is not shown when it can not be fetched anew', async () => {
  const store = await open();
  backEnd.answers[DETAILS] = {status: 400, body: {message: 'Hoy no'}};
  store.dispatch(optInLateFeeProtection(card));
  await wait();
  expect(store.getState().lateFeeProtection).toMatchObject({
    isLoading: false,
    payload: null,
    errorMessage: 'Hoy no',
  });
  expect(appNavigator.opened).toEqual(['LateFeeProtection']);
});

test('a protection that is on after all, though nobody said so, is told and shown', async () => {
  const store = await open();
  backEnd.answers[OPT_IN] = {status: 500};
  store.dispatch(optInLateFeeProtection(card));
  await wait(7000);
  expect(readAlert()).toMatch(/don't know yet.*\*\*4242/);
  document.body.replaceChildren();

  backEnd.answers[DETAILS] = details(card);
  store.dispatch(bootstrap());
  await wait();
  expect(readAlert()).toMatch(/It was made/);
  expect(store.getState().lateFeeProtection.payload?.isEnabled).toBe(true);
});
