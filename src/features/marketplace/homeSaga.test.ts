import type {SectionDataSource} from '#/api/types/marketplace';
import {setCredentials} from '#/session/auth/actions';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {getCompleteWebMarketplacePurchase} from './actions';
import * as actions from './homeActions';

const RECOMMENDED_PATH = 'marketplace/get-recommended-products';
const DISCOUNTED_PATH = 'marketplace/get-discounted-products';

const products = (count: number, name = 'Lámpara') => ({
  body: {
    result: Array.from({length: count}, (_, index) => ({
      productGroupUuid: `${name} ${index}`,
      name,
    })),
  },
});

const section = (source: SectionDataSource) =>
  ({id: source, type: 'GRID', columns: 2, rows: 1, source}) as const;

let store: ReturnType<typeof createStore>;

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  backEnd.responses['commerce/store/auth/tavu/token'] = {body: {access_token: 'token'}};
  store = createStore();
  store.dispatch(setCredentials({accessToken: 'token', authAction: 'API'}));
});

afterEach(() => jest.useRealTimers());

const getHomeState = () => store.getState().marketplaceHome;
const getLastBody = () => backEnd.requests.at(-1)?.body;

test.each([
  ['RECOMMENDED_PRODUCTS', RECOMMENDED_PATH, 6, 16, 6],
  ['DISCOUNTED_PRODUCTS', DISCOUNTED_PATH, 6, 6, 6],
  ['DISCOUNTED_PRODUCTS', DISCOUNTED_PATH, undefined, 10, 16],
] as const)(
  'a section with %s shows no more items than its limit',
  async (source, path, limit, requestedCount, shown) => {
    backEnd.responses[path] = products(16);
    store.dispatch(actions.setMarketplaceHomeSectionsStructure([section(source)]));
    const filter = {minPrice: 0, maxPrice: 500};
    store.dispatch(actions.getMarketplaceSectionItems({idx: 0, source, filter, limit}));
    await wait();
    expect(getLastBody()).toMatchObject({
      itemsPerPage: requestedCount,
      minPrice: null,
      maxPrice: 500,
    });
    expect(getHomeState().sections?.[0]?.items).toHaveLength(shown);
  },
);

test('after a failed request, a retry replaces the error of a section with its items', async () => {
  store.dispatch(actions.setMarketplaceHomeSectionsStructure([section('DISCOUNTED_PRODUCTS')]));
  const request = () =>
    store.dispatch(actions.getMarketplaceSectionItems({idx: 0, source: 'DISCOUNTED_PRODUCTS'}));
  request();
  await wait();
  expect(getHomeState().sections?.[0]).toMatchObject({itemsError: expect.stringMatching(/./)});
  backEnd.responses[DISCOUNTED_PATH] = products(1);
  request();
  await wait();
  expect(getHomeState().sections?.[0]).toMatchObject({
    itemsError: null,
    items: [{type: 'PRODUCT'}],
  });
});

test('categories that are fetched twice are only stored once', async () => {
  const children = [{id: 'audio', name: 'Audio', parent_category_id: 'tech'}];
  const tech = {
    id: 'tech',
    name: 'Tecnología',
    parent_category_id: null,
    category_children: children,
  };
  backEnd.responses['commerce/store/product-categories'] = {
    body: {product_categories: [tech, ...children]},
  };
  store.dispatch(actions.setMarketplaceHomeSectionsStructure([section('CATEGORIES')]));
  for (let time = 0; time < 2; time++) {
    store.dispatch(actions.getMarketplaceSectionItems({idx: 0, source: 'CATEGORIES'}));
    await wait();
  }
  expect(getHomeState().sections?.[0]?.items).toEqual(getHomeState().searchScreenCategories);
  expect(getHomeState().searchScreenCategories).toMatchObject([
    {uuid: 'tech', type: 'CATEGORY', children: [{uuid: 'audio', name: 'Audio'}]},
  ]);
});

test('a new filter in the catalogue cancels the previous request, and later pages are appended', async () => {
  const request = (page: number, categories: string[]) =>
    store.dispatch(
      actions.getMarketplaceCatalogScreenItems({source: 'PRODUCTS', filter: {categories}, page}),
    );
  backEnd.responses.search = {...products(20, 'old'), delayMs: 500};
  request(1, ['old']);
  await wait(100);
  backEnd.responses.search = products(20, 'new');
  request(1, ['new']);
  await wait(1000);
  expect(getHomeState().catalogScreenItems).toHaveLength(20);
  expect(getHomeState().catalogScreenItems[0]).toMatchObject({name: 'new', badgeTypes: []});

  backEnd.responses.search = products(3, 'next');
  request(2, ['new']);
  await wait();
  expect(getLastBody()).toMatchObject({
    searchString: '',
    searchTypes: ['MARKETPLACE'],
    categories: ['new'],
    pageNumber: 2,
    itemsPerPage: 20,
    sortBy: 'rank:asc',
  });
  expect(getHomeState().catalogScreenItems).toHaveLength(23);
  expect(getHomeState().catalogScreenLoading).toBe(false);
});

test("a late response doesn't fill a search that was cleared", async () => {
  backEnd.responses.search = {...products(3), delayMs: 500};
  store.dispatch(actions.getMarketplaceSearchItems({source: 'PRODUCTS', filter: {search: 'luna'}}));
  await wait(100);
  store.dispatch(actions.clearMarketplaceSearchItems());
  await wait(1000);
  expect(getHomeState()).toMatchObject({searchScreenItems: [], searchScreenLoading: false});
});

test('a purchase that was started on the website opens', async () => {
  appNavigator.open('Home');
  store.dispatch(getCompleteWebMarketplacePurchase({productHandle: 'lamp'}));
  await wait(2000);
  expect(appNavigator.opened).toEqual(['MarketplaceProductPage']);
});
