import type {Product} from '#/api/types/home';
import {updateAppSection} from '#/features/home/actions';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {getMerchantDetails, goToMerchantView, goToProduct, setMerchantUuid} from './actions';

const store = createStore();

const shop: Product = {uuid: 's', title: 'Moda', merchantUuid: 'm', url: 'https://moda.example/'};
const lamp: Product = {...shop, uuid: 'g', isMarketplace: true, priceProperties: {price: 99}};

beforeEach(() => {
  jest.useFakeTimers();
  appNavigator.open('Home');
  backEnd.open();
  backEnd.responses['v2/app/home/section/3'] = {body: {sectionType: 'RECENTLY_VISITED'}};
  for (const uuid of ['b', 'g', 's']) {
    backEnd.responses[`v2/app/${uuid}/recently-visited`] = {};
  }
  store.dispatch(updateAppSection({section: '3', response: {sectionType: 'RECENTLY_VISITED'}}));
});

const getVisitRequests = (uuid: string) => [
  `v2/app/${uuid}/recently-visited`,
  'v2/app/home/section/3',
];
const getRepeatedVisitRequests = (uuid: string) =>
  getVisitRequests(uuid).flatMap(path => [path, path]);

test.each([
  [
    'a bill',
    goToProduct({product: {uuid: 'b', title: 'Luz'}, navigationTitle: 'Casa'}),
    'BillPayment',
    {title: 'Casa'},
    getVisitRequests('b'),
  ],
  [
    'a marketplace product',
    goToProduct({product: lamp}),
    'MarketplaceProductPage',
    undefined,
    getVisitRequests('g'),
  ],
  [
    'an online merchant',
    goToProduct({product: shop}),
    'MerchantIntegration',
    {title: 'Moda'},
    getRepeatedVisitRequests('s'),
  ],
  [
    'a product whose merchant has another name',
    goToProduct({product: {...shop, priceProperties: null, merchantName: 'Bugambilia'}}),
    'MerchantIntegration',
    {title: 'Bugambilia'},
    getRepeatedVisitRequests('s'),
  ],
  [
    'a physical shop',
    goToMerchantView({...shop, inStore: true}),
    'MerchantIntegration',
    {title: 'Moda', inStore: true},
    [],
  ],
])(
  '%s opens the right screen and saves the expected visits',
  async (_, action, route, params, calls) => {
    store.dispatch(action);
    await wait();
    expect(appNavigator).toMatchObject({opened: [route], params});
    expect(backEnd.requests.map(({path}) => path)).toEqual(calls);
  },
);

test("if a payment is due, the user's payments open instead of the merchant", () => {
  store.dispatch(gotBootstrapResponse({paymentWarning: {title: 'Tu pago venció'}}));
  store.dispatch(goToMerchantView({...shop, inStore: true}));
  expect(appNavigator.opened).toEqual(['Repayment']);
});

test('if an earlier purchase no longer blocks the merchant, its screen leads to the next purchase', async () => {
  appNavigator.nestedScreens = {OTTFlow: ['OTTExistingLoanBlock', 'OTTAmountEntry']};
  appNavigator.goTo('OTTExistingLoanBlock');
  store.dispatch(setMerchantUuid('m'));
  for (const [existingLoanBlock, screenName] of [
    [{title: 'Antes'}, 'OTTExistingLoanBlock'],
    [null, 'OTTAmountEntry'],
  ]) {
    backEnd.responses['v3/app/merchant/m/details'] = {body: {existingLoanBlock}};
    store.dispatch(getMerchantDetails());
    await wait();
    expect(appNavigator.screenName).toBe(screenName);
  }
});
