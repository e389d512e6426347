import {act} from '@testing-library/react';
import type {AppSectionResponse, CategoriesResponse} from '#/api/types/home';
import {getCurrentScreen, navigate} from '#/core/navigation';
import {logOutRequestCompleted, setCredentials} from '#/session/auth/actions';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {getHomeScreenSections} from '#/session/featureActions';
import {renderRoutes} from '#/testing/renderRoutes';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {getInStoreScreenSections, getLocationScreen} from './actions';

/**
 * The fake responses by path. A number is the status code of a failed request, and a promise delays the
 * response.
 */
let responses: Record<string, unknown>;
let requests: string[];
let store: ReturnType<typeof createStore>;

const STRUCTURE = 'sections/structure';
const IN_STORE_STRUCTURE = 'offline/sections/structure';

beforeEach(() => {
  jest.useFakeTimers();
  responses = {};
  requests = [];
  global.fetch = jest.fn(async (url: string) => {
    const path = String(url).split('/home/')[1] ?? '';
    requests.push(path);
    const response = await responses[path];
    const status = typeof response === 'number' ? response : 200;
    return {
      status,
      ok: status === 200,
      headers: {get: () => 'application/json'},
      text: async () => JSON.stringify(status === 200 ? response : {message: `No ${path}`}),
    };
  }) as never;
  store = createStore();
  store.dispatch(setCredentials({accessToken: 'token', authAction: 'API'}));
});

afterEach(() => {
  store.dispatch(logOutRequestCompleted());
  jest.useRealTimers();
  document.body.replaceChildren();
});

const countRequestsTo = (path: string) => requests.filter(request => request === path).length;
const alerts = () => [...document.querySelectorAll('dialog h2')].map(title => title.textContent);
const structureOf = (...numbers: (string | number)[]) => ({
  sectionsStructure: numbers.map(number => ({number, title: `Section ${number}`})),
});
const section = (title: string) => ({title, productsResponse: {products: [{uuid: 'p', title}]}});

test.each([
  ['online', STRUCTURE, getHomeScreenSections(1)],
  ['in-store', IN_STORE_STRUCTURE, getInStoreScreenSections()],
])('the %s view is requested until it has loaded', async (_, path, action) => {
  responses = {[path]: 500, 'section/2': 500};
  store.dispatch(action);
  for (const [attempt, pause] of [1, 16, 81, 256].entries()) {
    await wait(pause * 1000 - 500);
    expect(countRequestsTo(path)).toBe(attempt + 1);
    await wait(500);
    expect(countRequestsTo(path)).toBe(attempt + 2);
  }
  responses[path] = structureOf('10', 2, '9');
  responses['section/10'] = section('Ten');
  responses['section/9'] = section('Nine');
  await wait(625_000);
  await wait(1100);
  expect(countRequestsTo('section/2')).toBe(2);
  responses['section/2'] = section('Two');
  await wait(16_000);

  const {appSections, inStoreAppSections} = store.getState().homeScreen;
  const sections = path === STRUCTURE ? appSections : inStoreAppSections;
  expect(sections.map(({number}) => number)).toEqual(['2', '9', '10']);
  expect(countRequestsTo('section/9')).toBe(1);
  expect(alerts()).toEqual([]);
});

test('both views are fetched again once the credit is approved, because their shops were closed until then', async () => {
  const receive = (state: 'ZERO_CREDIT' | 'APPROVED') =>
    store.dispatch(gotBootstrapResponse({applicationState: {state}}));
  responses = {[STRUCTURE]: structureOf(), [IN_STORE_STRUCTURE]: structureOf()};
  store.dispatch(getHomeScreenSections(1));
  store.dispatch(getInStoreScreenSections());
  receive('ZERO_CREDIT');
  await wait(1000);
  receive('ZERO_CREDIT');
  await wait(1000);
  expect([STRUCTURE, IN_STORE_STRUCTURE].map(countRequestsTo)).toEqual([1, 1]);
  receive('APPROVED');
  await wait(1000);
  expect([STRUCTURE, IN_STORE_STRUCTURE].map(countRequestsTo)).toEqual([2, 2]);
});

test('a newer action cancels an earlier fetch only if both have the same payload', async () => {
  responses = {[STRUCTURE]: 500};
  store.dispatch(getHomeScreenSections(1));
  store.dispatch(getHomeScreenSections(2));
  await wait(2000);
  expect(countRequestsTo(STRUCTURE)).toBe(4);
  store.dispatch(getHomeScreenSections(1));
  await wait(0);
  expect(countRequestsTo(STRUCTURE)).toBe(5);
  // The first fetch was cancelled. The other two each send a further request.
  await wait(16_000);
  expect(countRequestsTo(STRUCTURE)).toBe(7);
  expect(alerts()).toEqual([]);
});

test('a logout stops the retries of failed requests', async () => {
  responses = {[STRUCTURE]: structureOf('1'), 'section/1': 500};
  store.dispatch(getHomeScreenSections(1));
  await wait(0);
  store.dispatch(logOutRequestCompleted());
  await wait(3_600_000);
  expect(requests).toEqual(['section/1', STRUCTURE]);
});

test.each([
  ['the other sections are requested once the first one is visible', section('One'), 0.1],
  ['the other sections are requested once the first one has failed', 500, 0.1],
  ['the other sections are requested if the first one takes two seconds', new Promise(() => {}), 2],
])('%s', async (_, response, seconds) => {
  responses = {
    [STRUCTURE]: structureOf('1', '2', '3'),
    'section/1': response,
    'section/2': section('Two'),
    'section/3': section('Three'),
  };
  store.dispatch(getHomeScreenSections(1));
  await wait(0);
  expect(requests).toEqual(['section/1', STRUCTURE]);
  await wait(seconds * 1000);
  expect(requests).toEqual(['section/1', STRUCTURE, 'section/2', 'section/3']);
});

test('a section is requested once, even if the list contains it twice', async () => {
  responses = {
    [STRUCTURE]: structureOf('2', '1', '2'),
    'section/1': section('One'),
    'section/2': section('Two'),
  };
  store.dispatch(getHomeScreenSections(1));
  await wait(3_600_000);
  expect(requests).toEqual(['section/1', STRUCTURE, 'section/2']);
});

test('a view without sections counts as loaded', async () => {
  responses = {[STRUCTURE]: structureOf()};
  expect(store.getState().homeScreen.appSectionsStructure).toBeNull();
  store.dispatch(getHomeScreenSections(1));
  await wait(3_600_000);
  expect(store.getState().homeScreen.appSectionsStructure).toEqual([]);
  expect(requests).toEqual(['section/1', STRUCTURE]);
});

test('a failed refetch keeps the cached sections and shows no alert', async () => {
  responses = {
    [STRUCTURE]: structureOf('1', '2'),
    'section/1': section('One'),
    'section/2': section('Two'),
  };
  store.dispatch(getHomeScreenSections(1));
  await wait(100);
  const {billPayment, homeScreen} = store.getState();

  // Responses that are equal to the cached ones keep every reference in the store.
  store.dispatch(getHomeScreenSections(1));
  await wait(100);
  expect(requests).toHaveLength(6);
  expect(store.getState().billPayment).toBe(billPayment);
  expect(store.getState().homeScreen).toBe(homeScreen);

  responses['section/1'] = 400;
  responses['section/2'] = 400;
  store.dispatch(getHomeScreenSections(1));
  await wait(3_600_000);
  expect(requests).toHaveLength(9);
  expect(store.getState().billPayment).toBe(billPayment);
  expect(alerts()).toEqual([]);
});

test('a loaded section contains no empty categories', async () => {
  const input = {type: 'ACCOUNT_NUMBER', mask: '999?99', keyboardType: 'NUMERIC'} as const;
  const categoriesResponse: CategoriesResponse = {
    icons: {bolt: {imageUrl: 'bolt.png'}},
    products: {
      luz: {uuid: '', title: 'Luz', iconUuid: 'bolt', supportedInputs: [input]},
      gas: {
        uuid: '',
        title: 'Gas',
        children: [{uuid: 'g1', title: '$100', supportedInputs: [input]}],
      },
    },
    categories: {
      home: {uuid: 'home', name: 'Hogar', iconUuid: 'bolt', productUuids: ['gas', 'gone', 'luz']},
      empty: {uuid: 'empty', name: 'Vacía', productUuids: ['gone']},
    },
    topLevelCategories: [
      {type: 'MENU', uuid: 'menu', productCategoryUuids: ['empty', 'home']},
      {type: 'CATEGORY_ALIAS', categoryUuid: 'empty'},
      {type: 'OTHER'} as never,
      {type: 'CATEGORY_ALIAS', categoryUuid: 'home'},
    ],
  };
  const response: AppSectionResponse = {itemType: 'CATEGORY', title: 'Pagos', categoriesResponse};
  responses = {[STRUCTURE]: structureOf('1'), 'section/1': response};
  store.dispatch(getHomeScreenSections(1));
  await wait(0);

  const cached = store.getState().homeScreen.appSections[0]?.section;
  const preparedInput = {
    mask: '000[00]',
    originalMask: '999?99',
    isRange: true,
    minDigits: 3,
    maxDigits: 5,
  };
  expect(cached).toMatchObject({
    title: 'Pagos',
    categories: {home: {icon: {imageUrl: 'bolt.png'}, productUuids: ['gas', 'luz']}},
    topLevelCategories: [
      {type: 'MENU', name: '', productCategoryUuids: ['home']},
      {type: 'CATEGORY_ALIAS', uuid: 'home', name: 'Hogar', icon: {imageUrl: 'bolt.png'}},
    ],
    products: [
      {uuid: 'luz', icon: {imageUrl: 'bolt.png'}, supportedInputs: [preparedInput], children: null},
      {uuid: 'gas', supportedInputs: [], children: [{supportedInputs: [preparedInput]}]},
    ],
  });
  expect(Object.keys(cached?.categories ?? {})).toEqual(['home']);
});

test('home does not reopen the location screen that the user has left', async () => {
  renderRoutes(store, [{name: 'Home'}, {name: 'LocationEntry'}]);
  const requestScreen = async () => {
    store.dispatch(getLocationScreen());
    await wait(1000);
  };
  await requestScreen();
  expect(getCurrentScreen()?.name).toBe('LocationEntry');
  await act(async () => void navigate({routeName: 'Home'}));
  await requestScreen();
  expect(getCurrentScreen()?.name).toBe('Home');
});
