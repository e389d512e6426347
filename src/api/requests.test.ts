import {navigationRef} from '#/core/navigation';
import {getInboxResponse, hideAppRating} from '#/features/home/inbox/actions';
import {logOutRequestCompleted, updateAuthState} from '#/session/auth/actions';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';

beforeAll(() => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(false);
});

beforeEach(() => backEnd.open());

const news = {uuid: 'news', description: 'Hola'};
const settle = () => new Promise(resolve => setTimeout(resolve, 20));

function signIn(accessToken: string) {
  const store = createStore();
  store.dispatch(updateAuthState({accessToken, authAction: 'API'}));
  return store;
}

test('the end of a session ends all that it had begun', async () => {
  const store = signIn('of Ana');
  backEnd.answers.inbox = {body: {notifications: [news]}, delayMs: 10};
  store.dispatch(getInboxResponse());
  expect(store.getState().inbox.isAwaitingNetworkRequest).toBe(true);
  store.dispatch(logOutRequestCompleted());
  store.dispatch(updateAuthState({accessToken: 'of Mateo', authAction: 'API'}));
  await settle();
  const {errorMessage, isAwaitingNetworkRequest, notifications} = store.getState().inbox;
  expect([errorMessage, isAwaitingNetworkRequest, notifications]).toEqual([null, false, []]);
});

test('a request that hangs at the logout does not keep the next person from theirs', async () => {
  const store = signIn('of Ana');
  backEnd.answers['app-rating/prompt'] = {delayMs: 60_000};
  store.dispatch(hideAppRating('news'));
  store.dispatch(logOutRequestCompleted());
  store.dispatch(updateAuthState({accessToken: 'of Mateo', authAction: 'API'}));
  await settle();
  store.dispatch(hideAppRating('news'));
  expect(backEnd.countOf('app-rating/prompt')).toBe(2);
});

test('a token that replaces another within one session costs no answer', async () => {
  const store = signIn('for signing up');
  backEnd.answers.inbox = {body: {notifications: [news]}, delayMs: 10};
  store.dispatch(getInboxResponse());
  store.dispatch(updateAuthState({accessToken: 'for everything', authAction: 'API'}));
  await settle();
  expect(store.getState().inbox.notifications).toEqual([news]);
});

// Whatever is wrong with an answer, the person hears that it didn't work, and can try again.
test.each([
  [{text: '{"notifications": [{"uu'}, []],
  [{text: 'null'}, []],
  [{}, []],
  [{body: {}}, []],
  [{body: {notifications: [null, news]}}, [news]],
])('the inbox after the answer %j', async (answer, shown) => {
  jest.spyOn(console, 'error').mockImplementation();
  const store = signIn('of Ana');
  backEnd.answers.inbox = answer;
  store.dispatch(getInboxResponse());
  await settle();
  const {errorMessage, isAwaitingNetworkRequest, notifications} = store.getState().inbox;
  expect(notifications).toEqual(shown);
  expect(errorMessage).toEqual(shown.length > 0 ? null : expect.stringMatching('try again'));
  expect(isAwaitingNetworkRequest).toBe(false);
});
