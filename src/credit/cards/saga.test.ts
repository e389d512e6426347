import {hostToasts} from '#/core/toasts';
import {createCard, disablePaymentMethod, getCards} from '#/credit/actions';
import {readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';

const cardOf = (uuid: string) => ({uuid, brand: 'Visa', lastFourDigits: '4242'});
const list = (...uuids: string[]) => ({body: uuids.map(cardOf)});
const LOST_RESPONSE = {status: 500, body: {}};
const REJECTED = {status: 400, body: {message: 'No'}};

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  backEnd.responses['v2/bootstrap'] = {body: {}};
  appNavigator.open('AddPaymentMethod');
});

let stopToasts = () => {};

afterEach(() => {
  stopToasts();
  jest.useRealTimers();
});

const wait = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

async function createStoreWithCards(...uuids: string[]) {
  backEnd.responses.cards = list(...uuids);
  const store = createSignedInStore();
  store.dispatch(getCards());
  await wait(0.1);
  const toasts: string[] = [];
  stopToasts = hostToasts(({text, title}) => toasts.push(`${title}: ${text}`));
  return {
    store,
    toasts,
    read: () => {
      const {cards, errorMessage} = store.getState().repayment;
      return [cards.map(({uuid}) => uuid), errorMessage.message];
    },
    isLoading: () => {
      const {isAwaitingNetworkRequest, isSavingCard} = store.getState().repayment;
      return isAwaitingNetworkRequest || isSavingCard;
    },
  };
}

test.each([
  ['whose response was lost is found in the list', LOST_RESPONSE, ''],
  ['that was rejected shows the error', REJECTED, 'No'],
])('a new card %s', async (_, response, message) => {
  const {store, read} = await createStoreWithCards('old');
  backEnd.responses['v2/cards'] = response;
  backEnd.responses.cards = list('old', 'new');
  store.dispatch(createCard({paymentMethodId: 'id'}));
  await wait(1);
  expect(read()).toEqual([['old', 'new'], message]);
});

test('a card that is submitted again after leaving a slow form is saved once', async () => {
  const {isLoading, read, store} = await createStoreWithCards('old');
  backEnd.responses['v2/cards'] = {body: cardOf('new'), delayMs: 5000};
  store.dispatch(createCard({paymentMethodId: 'id'}));
  await wait(1);
  appNavigator.goTo('MakePaymentSingleOption');
  await wait(1);
  appNavigator.goTo('AddPaymentMethod');
  store.dispatch(createCard({paymentMethodId: 'id'}));
  await wait(1);
  expect(isLoading()).toBe(true);
  backEnd.responses.cards = list('old', 'new');
  await wait(5);
  expect(backEnd.countRequestsTo('v2/cards')).toBe(1);
  expect(read()).toEqual([['old', 'new'], '']);
  expect(store.getState().repayment.addedCardUuid).toBe('new');
});

test('if the user leaves while a card is saved, the loading flag clears and an alert shows the error', async () => {
  const {isLoading, read, store} = await createStoreWithCards('old');
  backEnd.responses['v2/cards'] = {...REJECTED, delayMs: 5000};
  store.dispatch(createCard({paymentMethodId: 'id'}));
  await wait(1);
  expect(isLoading()).toBe(true);
  appNavigator.goTo('MakePaymentSingleOption');
  await wait(1);
  expect(isLoading()).toBe(false);
  await wait(5);
  expect(read()).toEqual([['old'], '']);
  expect(readAlert()).toMatch(/^Add a debit card.*No/);
});

test.each([
  ['was removed stays removed if the response was lost', LOST_RESPONSE, ['a', 'c'], []],
  [
    'cannot be removed returns to its position',
    REJECTED,
    ['a', 'b', 'c'],
    ['Remove Visa *4242: No'],
  ],
])('a card that %s, without a loading flag', async (_, response, remaining, expectedToasts) => {
  const {isLoading, read, store, toasts} = await createStoreWithCards('a', 'b', 'c');
  backEnd.responses['cards/b'] = {...response, delayMs: 500};
  backEnd.responses.cards = list(...remaining);
  store.dispatch(disablePaymentMethod('b'));
  await wait(0.1);
  expect(isLoading()).toBe(false);
  await wait(1);
  expect(read()).toEqual([remaining, '']);
  expect(toasts).toEqual(expectedToasts);
});
