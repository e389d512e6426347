import {screen} from '@testing-library/react';
import type {MarketplaceFilter, MarketplaceSection} from '#/api/types/marketplace';
import type {Route} from '#/components/headers/screenOptions';
import type {RouteName} from '#/core/navigation';
import {backEnd} from '#/testing/backEnd';
import {press} from '#/testing/press';
import {renderRoutes} from '#/testing/renderRoutes';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {setMarketplaceCatalogFilterConfig, setMarketplaceCategoryItems} from './homeActions';
import {marketplaceRoutes} from './routes';
import {MarketplaceHomeScreenV2} from './screens/MarketplaceHomeScreenV2';

const product = (name: string) => ({
  productGroupUuid: name,
  name,
  price: 100,
  productUrl: '',
  discounts: [],
});

async function open(initialRouteName: RouteName, initialParams?: object) {
  const store = createStore();
  store.dispatch(
    setMarketplaceCategoryItems([
      {
        uuid: 'home',
        type: 'CATEGORY',
        name: 'Home',
        children: [{uuid: 'kitchen', type: 'CATEGORY', name: 'Kitchen'}],
      },
    ]),
  );
  store.dispatch(
    setMarketplaceCatalogFilterConfig([
      {index: 0, filterString: {en: 'Cheap'}, maxPrice: 300, sortBy: 'price:asc'},
    ]),
  );
  const routes: Route[] = [
    {name: 'MarketplaceHomeScreenV2', getComponent: () => MarketplaceHomeScreenV2},
    ...marketplaceRoutes,
  ];
  renderRoutes(
    store,
    routes.map(route => (route.name === initialRouteName ? {...route, initialParams} : route)),
    initialRouteName,
  );
  await wait(500);
}

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
});
afterEach(() => jest.useRealTimers());

const getSearches = () =>
  backEnd.requests
    .filter(({path}) => path === 'search')
    .map(({body}) => {
      const {categories, maxPrice, pageNumber, sortBy} = body as Record<string, unknown>;
      return [categories, maxPrice, sortBy, pageNumber];
    });

test('choosing a subcategory or a filter sends one request for the first page', async () => {
  backEnd.responses.search = {body: {result: [product('Lamp')]}};
  await open('MarketplaceCatalogScreen', {
    title: 'Home',
    source: 'PRODUCTS',
    filter: {categories: ['home']},
  });
  await press('Kitchen', 'tab');
  await press('Filter results');
  await press('Cheap', 'radio');
  await press('See results');
  await press('See all', 'tab');
  expect(getSearches()).toEqual([
    [['home'], null, 'rank:asc', 1],
    [['kitchen'], null, 'rank:asc', 1],
    [['kitchen'], 300, 'price:asc', 1],
    [['home'], 300, 'price:asc', 1],
  ]);
});

test('a link to all products can select a category', async () => {
  backEnd.responses.search = {body: {result: [product('Lamp')]}};
  await open('MarketplaceHome', {
    deepLinkParams: {screenName: 'MarketplaceHome', category: 'home'},
  });
  expect(getSearches()).toEqual([[['home'], undefined, undefined, 1]]);
});

test('a list with a price limit offers no filters', async () => {
  const filter: MarketplaceFilter = {categories: ['home'], maxPrice: 500};
  backEnd.responses.search = {body: {result: [product('Lamp')]}};
  await open('MarketplaceCatalogScreen', {title: 'Gifts', source: 'PRODUCTS', filter});
  expect(getSearches()).toEqual([[['home'], 500, 'rank:asc', 1]]);
  expect(screen.queryByText('Filter results')).toBeNull();
  expect(screen.queryByText('Kitchen')).toBeNull();
});

test('after an error, the marketplace and its sections can be fetched again', async () => {
  const section = (id: string, source: MarketplaceSection['source']): MarketplaceSection => ({
    id,
    title: {en: id},
    type: 'SLIDE_CAROUSEL',
    source,
    columns: 2,
    rows: 1,
  });
  const structure = 'marketplace/home/structure';
  const discounted = 'marketplace/get-discounted-products';
  backEnd.responses[structure] = {status: 400, body: {message: 'Closed'}};
  await open('MarketplaceHomeScreenV2');
  screen.getByText('Closed');

  backEnd.responses[structure] = {
    body: {sections: [section('Deals', 'DISCOUNTED_PRODUCTS'), section('Nothing', 'PRODUCTS')]},
  };
  backEnd.responses[discounted] = {status: 400, body: {message: 'No deals'}};
  backEnd.responses.search = {body: {result: []}};
  await press(/try again/i);
  screen.getByText('No deals');
  expect(screen.queryByText('Nothing')).toBeNull();

  backEnd.responses[discounted] = {body: {result: [product('Lamp')]}};
  await press(/try again/i);
  screen.getByText('Lamp');
});

test("if the back end opens the checkout without a cart, the app doesn't mention an order", async () => {
  await open('MarketplaceCheckout');
  screen.getByText('There is nothing here right now');
});
