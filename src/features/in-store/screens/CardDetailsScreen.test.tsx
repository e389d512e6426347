import {act, screen} from '@testing-library/react';
import type {VirtualCard} from '#/api/types/inStore';
import {getCurrentScreen, navigateBack, navigationRef, type RouteParams} from '#/core/navigation';
import * as platform from '#/platform/devicePlatformIs';
import * as wallet from '#/platform/wallet';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {backEnd} from '#/testing/backEnd';
import {press} from '#/testing/press';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore, type createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {
  setExistingCardAmount,
  setMerchantUuid,
  setOrderAmount,
  setVirtualCard,
} from '../ott/actions';
import {CardDetailsScreen} from './CardDetailsScreen';

const card: VirtualCard = {
  cardNumber: '5200 1111 2222 8210',
  validDate: '12/29',
  cvv2: '123',
  name: 'Gloria',
};
const SHOP_CARD_PATH = 'virtual-card/pre-auth/details';
const cardInShops = {key: 'in-shops', cardNumber: {value: '5200 3333'}, isTokenized: true};

function buy() {
  const store = createSignedInStore();
  store.dispatch(setMerchantUuid('shop'));
  store.dispatch(setExistingCardAmount('45000'));
  store.dispatch(setVirtualCard(card));
  return store;
}

async function open(
  store: ReturnType<typeof createStore>,
  params: Partial<RouteParams['OTTCardDetails']> = {},
) {
  renderRoutes(store, [
    {name: 'Home'},
    {name: 'MerchantIntegration'},
    {name: 'OTTCardDetails', getComponent: () => CardDetailsScreen},
  ]);
  act(() => navigationRef.navigate('MerchantIntegration', undefined));
  act(() => navigationRef.navigate('OTTCardDetails', params));
  await wait(500);
}

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  backEnd.responses[SHOP_CARD_PATH] = {body: cardInShops};
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('a card shows the amount that it was created for, even if the page has a new total', async () => {
  const store = buy();
  store.dispatch(setOrderAmount('900'));
  await open(store);
  screen.getByText('$450.00');
  screen.getByText(/8210$/);
});

test('the card of an earlier purchase stays visible when another purchase starts', async () => {
  const store = buy();
  await open(store, {overrideCard: {...card, cardNumber: '5200 9999'}, amount: '$80.00'});
  act(() => void store.dispatch(setMerchantUuid('other shop')));
  screen.getByText('$80.00');
  screen.getByText(/9999$/);
});

test("without a card, a button leads to the user's payments", async () => {
  const store = buy();
  await open(store);
  act(() => void store.dispatch(setMerchantUuid('other shop')));
  screen.getByRole('button', {name: 'See my payments'});
});

test.each([
  ['opens the home screen', false, 'Home'],
  ["opens no screen if the user has left the card's screen", true, 'MerchantIntegration'],
])('a payment with the wallet %s', async (_what, hasLeft, routeName) => {
  jest.spyOn(platform, 'devicePlatformIs').mockImplementation(name => name === 'android');
  jest.spyOn(window, 'open').mockReturnValue(window);
  backEnd.responses['loans/get-preauth-loans'] = {body: [{overview: {isProcessing: true}}]};
  await open(buy(), {inStore: true});
  await press('Use in Google Wallet');
  if (hasLeft) {
    act(() => void navigateBack());
  }
  await wait(1000);
  expect(getCurrentScreen()?.name).toBe(routeName);
});

test('if the app can add cards to the wallet, no card number is shown', async () => {
  jest.replaceProperty(wallet, 'canAddCards', true as never);
  const store = buy();
  const experiments = [{key: 'enable_push_provisioning', value: 'true'}];
  store.dispatch(gotBootstrapResponse({experiments}));
  backEnd.responses[SHOP_CARD_PATH] = {status: 500};
  await open(store, {inStore: true});
  expect(screen.queryByText('Card number')).toBeNull();

  backEnd.responses[SHOP_CARD_PATH] = {body: cardInShops};
  await press('Add to Google Wallet');
  expect(backEnd.requests.at(-1)).toMatchObject({
    path: 'provision/android',
    body: {tokenizableCardUuid: 'in-shops'},
  });
});
