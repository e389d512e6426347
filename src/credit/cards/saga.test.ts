import {getFailure} from '#/core/cachedRecords';
import {hostToasts} from '#/core/toasts';
import {
  createCard,
  disablePaymentMethod,
  getCards,
  getPaymentPart,
  linkCardToLoan,
  setSelectedDebitCard,
} from '#/credit/actions';
import {readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';

const createTestCard = (uuid: string) => ({uuid, brand: 'Visa', lastFourDigits: '4242'});
const createCardsResponse = (...uuids: string[]) => ({body: uuids.map(createTestCard)});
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
  backEnd.responses.cards = createCardsResponse(...uuids);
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

test('if the cards arrive with the debt, and that request fails, the list of cards has its error', async () => {
  backEnd.responses['v2/app/repayment/make-payment-details'] = {...LOST_RESPONSE, delayMs: 1000};
  const store = createSignedInStore();
  store.dispatch(getPaymentPart('debt'));
  store.dispatch(getCards());
  await wait(2);
  expect(getFailure(store.getState(), 'debitCards')).toMatchObject({canRetry: true});
  expect(backEnd.countRequestsTo('cards')).toBe(0);
});

test.each([
  ['lost', '', LOST_RESPONSE],
  ['a rejection', 'No', REJECTED],
])(
  'if the response to a new card is %s, the error message is "%s"',
  async (_, message, response) => {
    const {store, read} = await createStoreWithCards('old');
    backEnd.responses['v2/cards'] = response;
    backEnd.responses.cards = createCardsResponse('old', 'new');
    store.dispatch(createCard({paymentMethodId: 'id'}));
    await wait(1);
    expect(read()).toEqual([['old', 'new'], message]);
  },
);

test('if the user leaves a slow form and submits the same card again, it is saved only once', async () => {
  const {isLoading, read, store} = await createStoreWithCards('old');
  backEnd.responses['v2/cards'] = {body: createTestCard('new'), delayMs: 5000};
  store.dispatch(createCard({paymentMethodId: 'id'}));
  await wait(1);
  appNavigator.goTo('MakePaymentSingleOption');
  await wait(1);
  appNavigator.goTo('AddPaymentMethod');
  store.dispatch(createCard({paymentMethodId: 'id'}));
  await wait(1);
  expect(isLoading()).toBe(true);
  backEnd.responses.cards = createCardsResponse('old', 'new');
  await wait(5);
  expect(backEnd.countRequestsTo('v2/cards')).toBe(1);
  expect(read()).toEqual([['old', 'new'], '']);
  expect(store.getState().repayment.addedCardUuid).toBe('new');
});

test('if the user leaves the form before a card is rejected, an alert shows the error', async () => {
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
  expect(readAlert()).toMatch(/^No/);
});

test('if the user chooses two cards for a loan in a row, the second request waits for the first', async () => {
  const {store} = await createStoreWithCards('a', 'b');
  const linked = () =>
    backEnd.requests.flatMap(({body, path}) => (path === 'cards/link-loan' ? [body] : []));
  backEnd.responses['cards/link-loan'] = {delayMs: 5000};
  store.dispatch(linkCardToLoan({cardUuid: 'a', loanUuid: 'loan'}));
  await wait(1);
  appNavigator.goTo('LoanDetails');
  await wait(1);
  store.dispatch(linkCardToLoan({cardUuid: 'b', loanUuid: 'loan'}));
  await wait(1);
  expect(linked()).toEqual([{cardUuid: 'a', loanUuid: 'loan'}]);
  await wait(5);
  expect(linked()).toMatchObject([{cardUuid: 'a'}, {cardUuid: 'b'}]);
});

test.each([
  ['lost', LOST_RESPONSE, ['a', 'c'], []],
  ['a rejection', REJECTED, ['a', 'b', 'c'], ['Remove Visa *4242: No']],
])(
  'a removed card is deselected, and returns to the list only after a rejection. The response is %s',
  async (_, response, remaining, expectedToasts) => {
    const {isLoading, read, store, toasts} = await createStoreWithCards('a', 'b', 'c');
    backEnd.responses['cards/b'] = {...response, delayMs: 500};
    backEnd.responses.cards = createCardsResponse(...remaining);
    store.dispatch(setSelectedDebitCard(createTestCard('b')));
    store.dispatch(disablePaymentMethod('b'));
    await wait(0.1);
    expect(isLoading()).toBe(false);
    expect(store.getState().repayment.selectedDebitCard).toBeNull();
    await wait(1);
    expect(read()).toEqual([remaining, '']);
    expect(toasts).toEqual(expectedToasts);
  },
);
