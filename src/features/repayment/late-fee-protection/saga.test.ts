import {disablePaymentMethod} from '#/credit/actions';
import {getAccountDetails} from '#/session/featureActions';
import {readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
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
  backEnd.responses = {[DETAILS]: details(), [OPT_IN]: {}, 'v2/bootstrap': {body: {}}};
});

afterEach(() => jest.useRealTimers());

/** Signs in and fetches the state of late-fee protection. If a card is given, the protection is on. */
async function open(selectedCard?: typeof card) {
  backEnd.responses[DETAILS] = details(selectedCard);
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

test('late-fee protection is shown as on, even if its details cannot be refetched', async () => {
  const {store, read} = await open();
  backEnd.responses = {[OPT_IN]: {}, [DETAILS]: {status: 400}};
  store.dispatch(optInLateFeeProtection(card));
  await wait();
  expect(read()).toEqual([true, '4242', false]);
  expect(backEnd.requests.find(({path}) => path === OPT_IN)?.body).toEqual({cardUuid: 'card'});
  expect(appNavigator.opened).toEqual(['LateFeeProtection']);
});

test('if the card for late-fee protection cannot be saved, an error and a retry appear', async () => {
  const {store, read} = await open();
  backEnd.responses[OPT_IN] = {status: 500};
  store.dispatch(optInLateFeeProtection(card));
  await wait();
  expect(readAlert()).toMatch(/encountered an error/);
  expect(read()).toEqual([false, undefined, false]);
  store.dispatch(optInLateFeeProtection(card));
  await wait();
  expect(backEnd.countRequestsTo(OPT_IN)).toBe(2);
  expect(appNavigator.opened).toEqual([]);
});

test('deleting the card turns late-fee protection off', async () => {
  const {store, read} = await open(card);
  store.dispatch(getAccountDetails());
  await wait();
  backEnd.responses = {'cards/card': {}, [DETAILS]: details()};
  store.dispatch(disablePaymentMethod('card'));
  await wait();
  expect(read()).toEqual([false, undefined, false]);
  expect(backEnd.countRequestsTo('v2/app/account')).toBe(2);
});
