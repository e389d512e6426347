import {hostToasts} from '#/core/toasts';
import {createCard, disablePaymentMethod, getCards} from '#/credit/actions';
import {readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';

const cardOf = (uuid: string) => ({uuid, brand: 'Visa', lastFourDigits: '4242'});
const list = (...uuids: string[]) => ({body: uuids.map(cardOf)});
const LOST = {status: 500, body: {}};
const REFUSED = {status: 400, body: {message: 'No'}};

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  backEnd.answers['v2/bootstrap'] = {body: {}};
  appNavigator.open('AddPaymentMethod');
});

let stopToasts = () => {};

afterEach(() => {
  stopToasts();
  jest.useRealTimers();
});

const wait = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

async function holdCards(...uuids: string[]) {
  backEnd.answers.cards = list(...uuids);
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
    isBusy: () => {
      const {isAwaitingNetworkRequest, isSavingCard} = store.getState().repayment;
      return isAwaitingNetworkRequest || isSavingCard;
    },
  };
}

test.each([
  ['whose answer was lost can be used', LOST, ''],
  ['that was refused is not mistaken for another one', REFUSED, 'No'],
])('a new card %s', async (_, answer, message) => {
  const {store, read} = await holdCards('old');
  backEnd.answers['v2/cards'] = answer;
  backEnd.answers.cards = list('old', 'new');
  store.dispatch(createCard({paymentMethodId: 'id'}));
  await wait(1);
  expect(read()).toEqual([['old', 'new'], message]);
});

test('who goes back from a slow form and sends the same card again saves it once', async () => {
  const {isBusy, read, store} = await holdCards('old');
  backEnd.answers['v2/cards'] = {body: cardOf('new'), delayMs: 5000};
  store.dispatch(createCard({paymentMethodId: 'id'}));
  await wait(1);
  appNavigator.goTo('MakePaymentSingleOption');
  await wait(1);
  appNavigator.goTo('AddPaymentMethod');
  store.dispatch(createCard({paymentMethodId: 'id'}));
  await wait(1);
  expect(isBusy()).toBe(true);
  backEnd.answers.cards = list('old', 'new');
  await wait(5);
  expect(backEnd.countOf('v2/cards')).toBe(1);
  expect(read()).toEqual([['old', 'new'], '']);
  expect(store.getState().repayment.addedCardUuid).toBe('new');
});

test('who does not wait for a new card can pay with another, and hears if it failed', async () => {
  const {isBusy, read, store} = await holdCards('old');
  backEnd.answers['v2/cards'] = {...REFUSED, delayMs: 5000};
  store.dispatch(createCard({paymentMethodId: 'id'}));
  await wait(1);
  expect(isBusy()).toBe(true);
  appNavigator.goTo('MakePaymentSingleOption');
  await wait(1);
  expect(isBusy()).toBe(false);
  await wait(5);
  expect(read()).toEqual([['old'], '']);
  expect(readAlert()).toMatch(/^Add a debit card.*No/);
});

test.each([
  ['was removed, though its answer was lost, stays away', LOST, ['a', 'c'], []],
  [
    'may not be removed comes back to its place',
    REFUSED,
    ['a', 'b', 'c'],
    ['Remove Visa *4242: No'],
  ],
])('a card that %s, and nobody waits for it', async (_, answer, left, told) => {
  const {isBusy, read, store, toasts} = await holdCards('a', 'b', 'c');
  backEnd.answers['cards/b'] = {...answer, delayMs: 500};
  backEnd.answers.cards = list(...left);
  store.dispatch(disablePaymentMethod('b'));
  await wait(0.1);
  expect(isBusy()).toBe(false);
  await wait(1);
  expect(read()).toEqual([left, '']);
  expect(toasts).toEqual(told);
});
