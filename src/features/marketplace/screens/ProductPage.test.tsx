import {act} from '@testing-library/react';
import {getCurrentScreen} from '#/core/navigation';
import {analytics} from '#/platform/analytics';
import type {ScriptedPageProps} from '#/platform/ScriptedPage';
import {settings} from '#/platform/settings';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {authenticateMarketplace} from '#/session/featureActions';
import {backEnd} from '#/testing/backEnd';
import {press} from '#/testing/press';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {getConfirmLoan, setSelectedProduct} from '../actions';
import {ProductPage} from './ProductPage';

const TOKEN_PATH = 'commerce/store/auth/tavu/token';
const CARTS_PATH = 'commerce/store/carts';

const mockHandle = {runScript: jest.fn(), reload: jest.fn()};
let mockProps: Required<ScriptedPageProps> | undefined;
jest.mock('#/platform/ScriptedPage', () => ({
  ScriptedPage(props: Required<ScriptedPageProps>) {
    mockProps = props;
    Object.assign(props.ref as object, {current: mockHandle});
    return null;
  },
}));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockProps = undefined;
  backEnd.open();
  backEnd.responses[TOKEN_PATH] = {body: {access_token: 'token'}};
  backEnd.responses[CARTS_PATH] = {body: {cart: {id: 'cart'}}, delayMs: 100};
  backEnd.responses[`${CARTS_PATH}/cart/complete`] = {body: {data: {display_id: 7}}};
});
afterEach(() => jest.useRealTimers());

async function openProduct(handle?: string) {
  const store = createSignedInStore();
  store.dispatch(gotBootstrapResponse({user: {uuid: 'ana'}}));
  const url = `${settings.storefrontAddress}/mx/products/lamp`;
  store.dispatch(setSelectedProduct({uuid: 'lamp', name: 'Lamp', url}));
  store.dispatch(authenticateMarketplace('token'));
  const initialParams = handle ? {deepLinkParams: {handle}} : undefined;
  renderRoutes(store, [
    {name: 'MarketplaceProductPage', getComponent: () => ProductPage, initialParams},
    {name: 'Addresses'},
    {name: 'Home'},
    {name: 'MarketplaceSuccess'},
  ]);
  await wait(500);
  return store;
}

const sendMessage = (text: string, sender = settings.storefrontAddress) =>
  act(async () => mockProps?.onMessage(text, sender));

test.each([
  [undefined, 'lamp'],
  ['red-lamp', 'red-lamp'],
  ['../../login?next=', '..%2F..%2Flogin%3Fnext%3D'],
])('with the handle %s, the page of the right product opens', async (handle, segment) => {
  await openProduct(handle);
  expect(mockProps?.address).toBe(
    `${settings.storefrontAddress}/mx/products/${segment}?customerExternalId=ana`,
  );
});

test("buying on a product's page creates a cart, and the page receives the loading state", async () => {
  await openProduct();
  await act(async () => mockProps?.onLoadEnd(true));
  await sendMessage('{"variantId":"red"}');
  await wait(500);
  expect(backEnd.requests.find(({path}) => path === CARTS_PATH)?.body).toEqual({
    items: [{variant_id: 'red', quantity: 1}],
  });
  expect(getCurrentScreen()?.name).toBe('Addresses');

  const received: string[] = [];
  const page = {receiveMessage: (text: string) => received.push(text)};
  for (const [script] of mockHandle.runScript.mock.calls) {
    new Function('window', script)(page);
  }
  expect(received).toEqual(['{"isLoading":false}', '{"isLoading":true}', '{"isLoading":false}']);
});

test.each([
  ['the selected product', ['view_item', 'begin_checkout', 'purchase'], undefined],
  ['another product from a link', [], 'red-lamp'],
])('buying %s sends these events about the selected product: %j', async (_, steps, handle) => {
  const logEvent = jest.spyOn(analytics, 'logEvent');
  const {dispatch} = await openProduct(handle);
  await sendMessage('{"variantId":"red"}');
  await wait(500);
  act(() => void dispatch(getConfirmLoan()));
  await wait(500);
  const lamps = logEvent.mock.calls.filter(([, params]) =>
    JSON.stringify(params)?.includes('Lamp'),
  );
  expect(lamps.map(([name]) => name)).toEqual(steps);
});

test('messages that are invalid or from other sites create no cart', async () => {
  await openProduct();
  await sendMessage('{"variantId":"red"}', 'https://thief.example');
  for (const text of ['{"variantId":7}', 'null', '{']) {
    await sendMessage(text);
  }
  await wait(500);
  expect(backEnd.countRequestsTo(CARTS_PATH)).toBe(0);
});

test('a rejected request for an access token can be retried', async () => {
  backEnd.responses[TOKEN_PATH] = {status: 401, body: {}};
  await openProduct();
  expect(mockProps).toBeUndefined();
  backEnd.responses[TOKEN_PATH] = {body: {access_token: 'token'}};
  await press('Please try again.');
  expect(mockProps?.address).toContain('lamp');
});
