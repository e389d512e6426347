import {navigationRef} from '#/core/navigation';
import {logOutRequestCompleted} from '#/session/auth/actions';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {login, pinChanged} from './actions';

beforeAll(() => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(false);
  jest.spyOn(console, 'error').mockImplementation();
});

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
});

afterEach(() => jest.useRealTimers());

async function submitPin() {
  const store = createStore();
  store.dispatch(pinChanged(' 2580'));
  store.dispatch(login(' 2580'));
  expect(store.getState().onboarding.isAwaitingNetworkRequest).toBe(true);
  await wait();
  return store.getState();
}

test('the correct PIN signs the user in', async () => {
  backEnd.responses['login/pin'] = {body: {authAction: 'API', token: 'token'}};
  const {auth, onboarding} = await submitPin();
  expect(backEnd.requests[0]?.body).toEqual({pin: '2580'});
  expect(auth).toMatchObject({accessToken: 'token', authAction: 'API'});
  expect(onboarding.isAwaitingNetworkRequest).toBe(false);
});

test('a logout directly after the sign-in cancels the first requests of the session', async () => {
  backEnd.responses['login/pin'] = {
    body: {authAction: 'API', token: 'token', loanApplicationState: 'CREDIT_CHECK_ACCEPTED_WB'},
  };
  const store = createStore();
  store.dispatch(login('2580'));
  await wait(100);
  store.dispatch(logOutRequestCompleted());
  backEnd.requests = [];
  await wait(10_000);
  expect(backEnd.requests).toEqual([]);
});

// After a failed sign-in, the PIN is cleared, the reason is shown and the keypad is enabled.
test.each([
  [{status: 401, body: {message: 'Ese no es tu NIP'}}, 'Ese no es tu NIP'],
  [{status: 400}, /encountered an error/],
  [{status: 500, body: {message: 'Stack trace'}}, /server encountered an error/],
  [{body: {authAction: 'SIGNUP', token: 'token'}}, /./],
  [{contentType: 'text/plain', body: 'hello'}, /./],
])('the response %j to a sign-in shows an error and clears the PIN', async (response, text) => {
  backEnd.responses['login/pin'] = response;
  const {auth, onboarding, pinLogin} = await submitPin();
  expect(auth.accessToken).toBeNull();
  expect(pinLogin.pinCode).toBe('');
  expect(onboarding.errorMessages.PinLogin).toMatch(text);
  expect(onboarding.isAwaitingNetworkRequest).toBe(false);
});
