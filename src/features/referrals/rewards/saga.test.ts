import {createStore} from '#/app/store';
import {navigationRef} from '#/core/navigation';
import {hostToasts} from '#/core/toasts';
import {setCredentials} from '#/session/auth/actions';
import {verifiedLockScreenPin} from '#/session/pin-lock/actions';
import {backEnd} from '#/testing/backEnd';
import {withdrawReward} from './actions';

const WITHDRAWAL = 'referrals/cash-reward';
const PROGRAMME = 'user/referrals/info';
const request = {rewardUuid: 'reward', clabe: '646180155123400101'};

const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation();
const getCurrentRoute = jest.spyOn(navigationRef, 'getCurrentRoute');
const form = {key: 'form', name: 'CashRewardScreen'};

beforeEach(() => {
  jest.useFakeTimers();
  navigationRef.current = {} as never;
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  getCurrentRoute.mockReturnValue(form);
  navigate.mockClear();
  document.body.replaceChildren();
  backEnd.open();
});

afterEach(() => jest.useRealTimers());

const settle = () => jest.advanceTimersByTimeAsync(100);

function signIn() {
  const store = createStore();
  store.dispatch(setCredentials({accessToken: 'token', authAction: 'API'}));
  store.dispatch(verifiedLockScreenPin());
  return store;
}

test.each([
  ['with a receipt', {body: {detailsHeader: '¡Listo!'}}, {detailsHeader: '¡Listo!'}],
  ['without one', {}, {}],
])('a reward is withdrawn once, however often it is asked for, %s', async (_, answer, receipt) => {
  const store = signIn();
  backEnd.answers[WITHDRAWAL] = answer;
  store.dispatch(withdrawReward(request));
  store.dispatch(withdrawReward(request));
  await settle();
  expect(backEnd.requests.filter(({path}) => path === WITHDRAWAL)).toMatchObject([{body: request}]);
  expect(store.getState().reward).toEqual({
    error: '',
    isAwaitingNetworkRequest: false,
    rewardSucceededInfo: receipt,
  });
  expect(navigate.mock.calls.map(([name]) => name)).toEqual(['CashRewardSucceeded']);
  expect(backEnd.countOf(PROGRAMME)).toBe(1);
});

test.each([
  ['refused', {status: 400, body: {message: 'Other account'}}, /^Other account$/, 0],
  ['out of reach', {status: 503, body: {}}, /./, 0],
  ['answered unreadably', {text: '{'}, /don't know whether/, 1],
  ['broken off', {status: 500, body: {}}, /don't know whether/, 1],
])('a withdrawal that is %s is told for what it is', async (_, answer, message, refreshes) => {
  const store = signIn();
  backEnd.answers[WITHDRAWAL] = answer;
  store.dispatch(withdrawReward(request));
  await settle();
  const {error, rewardSucceededInfo} = store.getState().reward;
  expect(error).toMatch(message);
  expect(rewardSucceededInfo).toBeNull();
  expect(navigate).not.toHaveBeenCalled();
  expect(backEnd.countOf(PROGRAMME)).toBe(refreshes);
});

test.each([
  [{body: {}}, ['Your money is on its way'], ''],
  [{status: 400, body: {message: 'Other account'}}, [], 'Other account'],
])('who has left the form hears of %j where they are', async (answer, toasts, alert) => {
  const store = signIn();
  const told: string[] = [];
  const stop = hostToasts(({title}) => told.push(title));
  backEnd.answers[WITHDRAWAL] = {...answer, delayMs: 50};
  store.dispatch(withdrawReward(request));
  getCurrentRoute.mockReturnValue({key: 'home', name: 'Home'});
  await settle();
  stop();
  expect(told).toEqual(toasts);
  expect(document.querySelector('dialog')?.textContent ?? '').toContain(alert);
  expect(store.getState().reward.error).toBe('');
  expect(navigate).not.toHaveBeenCalled();
});
