import {createCard, disablePaymentMethod, getCards} from '#/credit/actions';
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

afterEach(() => jest.useRealTimers());

const wait = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

async function holdCards(...uuids: string[]) {
  backEnd.answers.cards = list(...uuids);
  const store = createSignedInStore();
  store.dispatch(getCards());
  await wait(0.1);
  return {
    store,
    read: () => {
      const {cards, errorMessage} = store.getState().repayment;
      return [cards.map(({uuid}) => uuid), errorMessage.message];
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

test.each([
  ['was removed, though its answer was lost, stays away', LOST, ['a', 'c'], ''],
  ['may not be removed comes back to its place', REFUSED, ['a', 'b', 'c'], 'No'],
])('a card that %s', async (_, answer, left, message) => {
  const {store, read} = await holdCards('a', 'b', 'c');
  backEnd.answers['cards/b'] = answer;
  backEnd.answers.cards = list(...left);
  store.dispatch(disablePaymentMethod('b'));
  await wait(1);
  expect(read()).toEqual([left, message]);
});
