import type {Product} from '#/api/types/home';
import {navigationRef} from '#/core/navigation';
import {updateAppSection} from '#/features/home/actions';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {createStore} from '#/testing/store';
import {goToMerchantView, goToProduct} from './actions';

const store = createStore();

const shop: Product = {uuid: 's', title: 'Moda', merchantUuid: 'm', url: 'https://moda.example/'};
const good: Product = {...shop, uuid: 'g', isMarketplace: true, priceProperties: {price: 99}};

const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation();
const fetchMock = jest.fn();

beforeEach(() => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({routes: []} as never);
  navigate.mockClear();
  fetchMock.mockReset().mockResolvedValue({
    status: 200,
    ok: true,
    headers: {get: () => 'application/json'},
    text: async () => JSON.stringify({sectionType: 'RECENTLY_VISITED'}),
  });
  global.fetch = fetchMock;
  store.dispatch(updateAppSection({section: '3', response: {sectionType: 'RECENTLY_VISITED'}}));
});

const requests = () => fetchMock.mock.calls.map(([url]) => String(url).split('/v2/app/')[1]);
const visited = (uuid: string) => [`${uuid}/recently-visited`, 'home/section/3'];
const visitedTwice = (uuid: string) => visited(uuid).flatMap(path => [path, path]);

test.each([
  [
    'a bill',
    goToProduct({product: {uuid: 'b', title: 'Luz'}, navigationTitle: 'Casa'}),
    'BillPayment',
    {title: 'Casa'},
    visited('b'),
  ],
  [
    'a thing to buy',
    goToProduct({product: good}),
    'MarketplaceProductPage',
    undefined,
    visited('g'),
  ],
  [
    'a shop on the web',
    goToProduct({product: shop}),
    'MerchantIntegration',
    {title: 'Moda'},
    visitedTwice('s'),
  ],
  [
    'a shop with a name of its own',
    goToProduct({product: {...shop, priceProperties: null, merchantName: 'Bugambilia'}}),
    'MerchantIntegration',
    {title: 'Bugambilia'},
    visitedTwice('s'),
  ],
  [
    'a shop in the street',
    goToMerchantView({...shop, inStore: true}),
    'MerchantIntegration',
    {title: 'Moda', inStore: true},
    [],
  ],
])(
  '%s opens its own screen, and its visits are counted',
  async (_, action, route, params, calls) => {
    store.dispatch(action);
    await new Promise(resolve => setTimeout(resolve));
    expect(navigate.mock.calls).toEqual([[route, params, {pop: true}]]);
    expect(requests()).toEqual(calls);
  },
);

test('a due payment is opened instead of any merchant', () => {
  store.dispatch(gotBootstrapResponse({paymentWarning: {title: 'Tu pago venció'}}));
  store.dispatch(goToMerchantView({...shop, inStore: true}));
  expect(navigate.mock.calls).toEqual([['Repayment', undefined, {pop: true}]]);
});
