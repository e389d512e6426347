import {navigationRef} from '#/core/navigation';
import {attribution, type LinkParameters} from '#/platform/attribution';
import {appStarted, logOutRequestCompleted, setTemporaryUuid} from '#/session/auth/actions';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {readAlert} from '#/testing/alert';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {openDeepLink, setDeepLinkParameters} from './actions';

const PRODUCT_GROUP_UUID = '5f0c7a52-7d0e-4a7e-9d53-0f6c1b1f5a10';

let openLink: (parameters: LinkParameters) => void;
let navigate: jest.SpyInstance;

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  jest.spyOn(attribution, 'subscribe').mockImplementation(onLink => {
    openLink = onLink;
    return () => {};
  });
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'current', 'get').mockReturnValue({} as never);
  navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation();
  jest
    .spyOn(navigationRef, 'getCurrentRoute')
    .mockImplementation(() => ({name: navigate.mock.lastCall?.[0] ?? 'Home', key: ''}));
});

afterEach(() => {
  jest.restoreAllMocks();
  document.body.replaceChildren();
});

test.each<[string, LinkParameters, object | null]>([
  [
    'a product',
    {productGroupUuid: PRODUCT_GROUP_UUID, productLink: 'https://moda.example/x'},
    {productGroupUuid: PRODUCT_GROUP_UUID, productUrl: 'https://moda.example/x'},
  ],
  ['a page without its merchant', {productLink: 'https://x.example', screenName: 'Account'}, null],
  ['a product without a name', {productGroupUuid: '', screenName: 'Account'}, null],
  ['a section', {sectionNumber: 3}, {sectionNumber: '3'}],
  ['a path for a section', {sectionNumber: '3/../4'}, null],
  ['nothing', {}, null],
])(
  'the destination of a link to %s is stored if the app can open it',
  async (_, parameters, stored) => {
    const store = createStore();
    store.dispatch(appStarted());
    openLink(parameters);
    expect(store.getState().deeplinks.parameters).toEqual(stored);
    // A logout keeps the link for the next user who signs in.
    store.dispatch(logOutRequestCompleted());
    expect(store.getState().deeplinks.parameters).toEqual(stored);
  },
);

test('the destination of the link that starts the app is stored', () => {
  jest.mocked(attribution.subscribe).mockImplementation(onLink => {
    onLink({screenName: 'Account'});
    return () => {};
  });
  const store = createStore();
  store.dispatch(appStarted());
  expect(store.getState().deeplinks.parameters).toMatchObject({screenName: 'Account'});
});

test("a referral link sends the friend's id to the back end, and its destination is stored", async () => {
  const store = createStore();
  store.dispatch(setTemporaryUuid('installation'));
  store.dispatch(appStarted());
  openLink({referrerUuid: PRODUCT_GROUP_UUID, screenName: 'Account'});
  await wait();
  expect(backEnd.requests).toContainEqual(
    expect.objectContaining({
      path: 'referrals/create-referral-link-submission',
      body: {referrerUuid: PRODUCT_GROUP_UUID},
    }),
  );
  expect(store.getState().deeplinks.parameters).toMatchObject({screenName: 'Account'});
});

// Screens that depend on the bootstrap payload open after it has been refetched.
test.each([
  [{screenName: 'Account', extraParams: {}}, 'Account', undefined, []],
  [
    {screenName: 'IDVerification', extraParams: {}},
    'InterventionEntry',
    {screen: 'INEVerifyIntervention'},
    ['v2/bootstrap'],
  ],
  [{screenName: 'VipPlus', extraParams: {}}, 'VipPlusSubscribe', undefined, ['v2/bootstrap']],
  [{marketplaceCategoryId: '7'}, 'MarketplaceHomeScreenV2', undefined, []],
])('the link %j is opened once', async (link, routeName, params, requests) => {
  const store = createStore();
  store.dispatch(gotBootstrapResponse({}));
  store.dispatch(openDeepLink(link));
  expect(store.getState().deeplinks.isAwaitingNetworkRequest).toBe(true);
  await wait();
  expect(navigate.mock.calls).toEqual([[routeName, params, {pop: true}]]);
  expect(backEnd.requests.map(({path}) => path)).toEqual(requests);
  expect(store.getState().deeplinks).toEqual({parameters: null, isAwaitingNetworkRequest: false});
});

test('a newer link cancels the previous one', async () => {
  const product = 'v2/app/home/product';
  backEnd.responses[`${product}/slow`] = {body: {title: 'Luz'}, delayMs: 20};
  const store = createStore();
  store.dispatch(gotBootstrapResponse({}));
  store.dispatch(openDeepLink({productGroupUuid: 'slow'}));
  await wait(10);
  const newer = {screenName: 'Account', extraParams: {}};
  store.dispatch(setDeepLinkParameters(newer));
  store.dispatch(openDeepLink(newer));
  await wait();
  expect(navigate.mock.calls.map(([name]) => name)).toEqual(['Account']);
  expect(store.getState().deeplinks).toEqual({parameters: null, isAwaitingNetworkRequest: false});
});

test('slashes in the product id of a link are escaped', async () => {
  const store = createStore();
  store.dispatch(gotBootstrapResponse({}));
  store.dispatch(openDeepLink({productGroupUuid: '../../user?a=b'}));
  await wait();
  expect(backEnd.requests.map(({path}) => path)).toEqual([
    'v2/app/home/product/..%2F..%2Fuser%3Fa%3Db',
  ]);
});

test('if the back end rejects the product of a link, an alert says why', async () => {
  backEnd.responses[`v2/app/home/product/${PRODUCT_GROUP_UUID}`] = {
    status: 400,
    body: {message: 'Ya no existe'},
  };
  const store = createStore();
  store.dispatch(gotBootstrapResponse({}));
  store.dispatch(openDeepLink({productGroupUuid: PRODUCT_GROUP_UUID}));
  await wait();
  expect(readAlert()).toMatch('Ya no existe');
  expect(navigate).not.toHaveBeenCalled();
  expect(store.getState().deeplinks.parameters).toBeNull();
});
