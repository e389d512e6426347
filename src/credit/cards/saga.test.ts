import {getFailure} from '#/core/cachedRecords';
import {
  createCard,
  disablePaymentMethod,
  getCards,
  getPaymentPart,
  setSelectedDebitCard,
} from '#/credit/actions';
import {readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';

const createTestCard = (uuid: string) => ({uuid, brand: 'Visa', lastFourDigits: '4242'});
const createCardsResponse = (...uuids: string[]) => ({body: uuids.map(createTestCard)});
const REJECTED = {status: 400, body: {message: 'No'}};

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  backEnd.responses['v2/bootstrap'] = {body: {}};
  appNavigator.open('AddPaymentMethod');
});

afterEach(() => jest.useRealTimers());

async function createStoreWithCards(...uuids: string[]) {
  backEnd.responses.cards = createCardsResponse(...uuids);
  const store = createSignedInStore();
  store.dispatch(getCards());
  await wait(100);
  return {
    store,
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

test('if the cards arrive with the debt, and that request fails, the list of cards has its error', async () => {
  backEnd.responses['v2/app/repayment/make-payment-details'] = {status: 500, delayMs: 1000};
  const store = createSignedInStore();
  store.dispatch(getPaymentPart('debt'));
  store.dispatch(getCards());
  await wait(2000);
  expect(getFailure(store.getState(), 'debitCards')).toMatchObject({canRetry: true});
  expect(backEnd.countRequestsTo('cards')).toBe(0);
});

test('if the user leaves the form before a card is rejected, an alert shows the error', async () => {
  const {isLoading, read, store} = await createStoreWithCards('old');
  backEnd.responses['v2/cards'] = {...REJECTED, delayMs: 5000};
  store.dispatch(createCard({paymentMethodId: 'id'}));
  await wait(1000);
  expect(isLoading()).toBe(true);
  appNavigator.goTo('MakePaymentSingleOption');
  await wait(1000);
  expect(isLoading()).toBe(false);
  await wait(5000);
  expect(read()).toEqual([['old'], '']);
  expect(readAlert()).toMatch(/^No/);
});

test('a removed card is deselected, and returns to the list if the request is rejected', async () => {
  const {isLoading, read, store} = await createStoreWithCards('a', 'b', 'c');
  backEnd.responses['cards/b'] = {...REJECTED, delayMs: 500};
  store.dispatch(setSelectedDebitCard(createTestCard('b')));
  store.dispatch(disablePaymentMethod('b'));
  await wait(100);
  expect(isLoading()).toBe(false);
  expect(read()).toEqual([['a', 'c'], '']);
  expect(store.getState().repayment.selectedDebitCard).toBeNull();
  await wait(1000);
  expect(read()).toEqual([['a', 'b', 'c'], '']);
  expect(readAlert()).toMatch(/^No/);
});
