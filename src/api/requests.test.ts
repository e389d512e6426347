import {navigationRef} from '#/core/navigation';
import {getInboxResponse, hideAppRating} from '#/features/home/inbox/actions';
import {logOutRequestCompleted, updateAuthState} from '#/session/auth/actions';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';

beforeAll(() => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(false);
});

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
});

const news = {uuid: 'news', description: 'Hola'};

function signIn(accessToken: string) {
  const store = createStore();
  store.dispatch(updateAuthState({accessToken, authAction: 'API'}));
  return store;
}

test('a response that arrives after the logout is not stored', async () => {
  const store = signIn('of Ana');
  backEnd.responses.inbox = {body: {notifications: [news]}, delayMs: 10};
  store.dispatch(getInboxResponse());
  expect(store.getState().inbox.isAwaitingNetworkRequest).toBe(true);
  store.dispatch(logOutRequestCompleted());
  store.dispatch(updateAuthState({accessToken: 'of Mateo', authAction: 'API'}));
  await wait();
  const {errorMessage, isAwaitingNetworkRequest, notifications} = store.getState().inbox;
  expect([errorMessage, isAwaitingNetworkRequest, notifications]).toEqual([null, false, []]);
});

test('a request that is in flight at the logout does not delay the next user', async () => {
  const store = signIn('of Ana');
  backEnd.responses['app-rating/prompt'] = {delayMs: 60_000};
  store.dispatch(hideAppRating('news'));
  store.dispatch(logOutRequestCompleted());
  store.dispatch(updateAuthState({accessToken: 'of Mateo', authAction: 'API'}));
  await wait();
  store.dispatch(hideAppRating('news'));
  expect(backEnd.countRequestsTo('app-rating/prompt')).toBe(2);
});

test('a response is stored even if the access token was replaced meanwhile', async () => {
  const store = signIn('for signing up');
  backEnd.responses.inbox = {body: {notifications: [news]}, delayMs: 10};
  store.dispatch(getInboxResponse());
  store.dispatch(updateAuthState({accessToken: 'for everything', authAction: 'API'}));
  await wait();
  expect(store.getState().inbox.notifications).toEqual([news]);
});

// After a damaged or empty response, the user sees an error and can retry. Null items of a list are dropped.
test.each([
  [{text: '{"notifications": [{"uu'}, []],
  [{text: 'null'}, []],
  [{}, []],
  [{body: {}}, []],
  [{body: {notifications: [null, news]}}, [news]],
])('after the response %j, the inbox contains the notifications %j', async (response, shown) => {
  jest.spyOn(console, 'error').mockImplementation();
  const store = signIn('of Ana');
  backEnd.responses.inbox = response;
  store.dispatch(getInboxResponse());
  await wait();
  const {errorMessage, isAwaitingNetworkRequest, notifications} = store.getState().inbox;
  expect(notifications).toEqual(shown);
  expect(errorMessage).toEqual(shown.length > 0 ? null : expect.stringMatching('try again'));
  expect(isAwaitingNetworkRequest).toBe(false);
});
