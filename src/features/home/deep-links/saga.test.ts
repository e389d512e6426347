import {createStore} from '#/app/store';
import {navigationRef} from '#/core/navigation';
import {attribution, type LinkParameters} from '#/platform/attribution';
import {appStarted, logOutRequestCompleted} from '#/session/auth/actions';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {backEnd} from '#/testing/backEnd';
import {openDeepLink} from './actions';

const GROUP = '5f0c7a52-7d0e-4a7e-9d53-0f6c1b1f5a10';

let openLink: (parameters: LinkParameters) => void;
let navigate: jest.SpyInstance;

beforeEach(() => {
  backEnd.open();
  jest.spyOn(attribution, 'subscribe').mockImplementation(onLink => {
    openLink = onLink;
    return () => {};
  });
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'current', 'get').mockReturnValue({} as never);
  navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation();
});

afterEach(() => {
  jest.restoreAllMocks();
  document.body.replaceChildren();
});

const settle = () => new Promise(resolve => setTimeout(resolve));

test.each<[string, LinkParameters, object | null]>([
  [
    'a product',
    {productGroupUuid: GROUP, productLink: 'https://moda.example/x'},
    {productGroupUuid: GROUP, productUrl: 'https://moda.example/x'},
  ],
  ['a page without its merchant', {productLink: 'https://x.example', screenName: 'Account'}, null],
  ['something else than a uuid', {productGroupUuid: '../v2/user'}, null],
  ['a section', {sectionNumber: 3}, {sectionNumber: '3'}],
  ['a path for a section', {sectionNumber: '3/../4'}, null],
  ['nothing', {}, null],
])('a link to %s is kept in a form that can be opened', async (_, parameters, kept) => {
  const store = createStore();
  store.dispatch(appStarted());
  openLink(parameters);
  expect(store.getState().deeplinks.parameters).toEqual(kept);
  // It waits for whoever signs in next.
  store.dispatch(logOutRequestCompleted());
  expect(store.getState().deeplinks.parameters).toEqual(kept);
});

test('the link that starts the app is taken too', () => {
  jest.mocked(attribution.subscribe).mockImplementation(onLink => {
    onLink({screenName: 'Account'});
    return () => {};
  });
  const store = createStore();
  store.dispatch(appStarted());
  expect(store.getState().deeplinks.parameters).toMatchObject({screenName: 'Account'});
});

test("a friend's link is told to the back end, and its place is kept too", async () => {
  const store = createStore();
  store.dispatch(appStarted());
  openLink({referrerUuid: GROUP, screenName: 'Account'});
  await settle();
  expect(backEnd.requests).toContainEqual(
    expect.objectContaining({
      path: 'referrals/create-referral-link-submission',
      body: {referrerUuid: GROUP},
    }),
  );
  expect(store.getState().deeplinks.parameters).toMatchObject({screenName: 'Account'});
});

test.each([
  [{screenName: 'Account', extraParams: {}}, 'Account', undefined],
  [
    {screenName: 'IDVerification', extraParams: {}},
    'InterventionEntry',
    {screen: 'INEVerifyIntervention'},
  ],
  [{marketplaceCategoryId: '7'}, 'MarketplaceHomeScreenV2', undefined],
])('the link %j is opened once', async (link, routeName, params) => {
  const store = createStore();
  store.dispatch(gotBootstrapResponse({}));
  store.dispatch(openDeepLink(link));
  expect(store.getState().deeplinks.isAwaitingNetworkRequest).toBe(true);
  await settle();
  expect(navigate.mock.calls).toEqual([[routeName, params, {pop: true}]]);
  expect(store.getState().deeplinks).toEqual({parameters: null, isAwaitingNetworkRequest: false});
});

test('a product that the back end refuses is told, and not tried again', async () => {
  backEnd.answers[`v2/app/home/product/${GROUP}`] = {status: 400, body: {message: 'Ya no existe'}};
  const store = createStore();
  store.dispatch(gotBootstrapResponse({}));
  store.dispatch(openDeepLink({productGroupUuid: GROUP}));
  await settle();
  expect(document.querySelector('dialog')?.textContent).toMatch('Ya no existe');
  expect(navigate).not.toHaveBeenCalled();
  expect(store.getState().deeplinks.parameters).toBeNull();
});
