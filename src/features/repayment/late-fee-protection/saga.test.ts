import {disablePaymentMethod} from '#/credit/actions';
import {readAlert} from '#/testing/alert';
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
/** Somebody who has seen whether the protection is on. */
async function open(selectedCard?: typeof card) {
  backEnd.answers[DETAILS] = details(selectedCard);
  const store = createSignedInStore();
  store.dispatch(getLateFeeProtectionDetails());
  await wait();
  const read = () => {
    const {isLoading, payload} = store.getState().lateFeeProtection;
    return [payload?.isEnabled, payload?.selectedCard?.lastFourDigits, isLoading];
  };
  expect(read()).toEqual([Boolean(selectedCard), selectedCard?.lastFourDigits, false]);
  return {store, read};
}

test.each([
  ['answered', {}, {status: 400}],
  ['lost', {status: 500}, details(card)],
])('a protection is on at once when the answer was %s', async (_, answer, known) => {
  const {store, read} = await open();
  backEnd.answers = {[OPT_IN]: answer, [DETAILS]: known};
  store.dispatch(optInLateFeeProtection(card));
  await wait();
  expect(read()).toEqual([true, '4242', false]);
  expect(backEnd.requests.find(({path}) => path === OPT_IN)?.body).toEqual({cardUuid: 'card'});
  expect(appNavigator.opened).toEqual(['LateFeeProtection']);
});

test('who hears that a card was not taken can try again at once', async () => {
  const {store, read} = await open();
  backEnd.answers[OPT_IN] = {status: 500};
  store.dispatch(optInLateFeeProtection(card));
  await wait();
  expect(readAlert()).toMatch(/encountered an error/);
  expect(read()).toEqual([false, undefined, false]);
  store.dispatch(optInLateFeeProtection(card));
  await wait();
  expect(backEnd.countOf(OPT_IN)).toBe(2);
  expect(appNavigator.opened).toEqual([]);
});

test('a protection is off when its card was deleted', async () => {
  const {store, read} = await open(card);
  backEnd.answers = {'cards/card': {}, [DETAILS]: details()};
  store.dispatch(disablePaymentMethod('card'));
  await wait();
  expect(read()).toEqual([false, undefined, false]);
  expect(backEnd.countOf('v2/app/account')).toBe(1);
});
