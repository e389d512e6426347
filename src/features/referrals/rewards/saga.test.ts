import type {ReferralsProgramInfo} from '#/api/types/referrals';
import {navigationRef} from '#/core/navigation';
import {hostToasts} from '#/core/toasts';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {setReferralsProgramInfo} from '../actions';
import {withdrawReward} from './actions';

const WITHDRAWAL = 'referrals/cash-reward';
const PROGRAMME = 'user/referrals/info';
const programme = {rewardsStackingInfo: {header: 'Earn'}} as ReferralsProgramInfo;
const request = {rewardUuid: 'reward', clabe: '646180155123400101'};

const move = jest.spyOn(navigationRef, 'dispatch').mockImplementation();
const getCurrentRoute = jest.spyOn(navigationRef, 'getCurrentRoute');
const form = {key: 'form', name: 'CashRewardScreen'};

beforeEach(() => {
  jest.useFakeTimers();
  navigationRef.current = {} as never;
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  getCurrentRoute.mockReturnValue(form);
  move.mockClear();
  document.body.replaceChildren();
  backEnd.open();
});

afterEach(() => jest.useRealTimers());

const settle = () => jest.advanceTimersByTimeAsync(100);

test.each([
  ['with a receipt', {body: {detailsHeader: '¡Listo!'}}, {detailsHeader: '¡Listo!'}],
  ['without one', {}, {}],
])('a reward is withdrawn once, however often it is asked for, %s', async (_, answer, receipt) => {
  const store = createSignedInStore();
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
  // Going back must not lead to the form again.
  expect(move.mock.calls).toMatchObject([
    [{type: 'REPLACE', payload: {name: 'CashRewardSucceeded'}}],
  ]);
  expect(backEnd.countOf(PROGRAMME)).toBe(1);
});

test.each([
  ['refused', {status: 400, body: {message: 'Other account'}}, /^Other account$/, programme],
  ['not begun', {status: 503, body: {}}, /right now/, programme],
  ['answered too late', {status: 504, body: {}}, /don't know whether/, null],
  ['answered unreadably', {text: '{'}, /don't know whether/, null],
  ['broken off', {status: 500, body: {}}, /don't know whether/, null],
])('a withdrawal that is %s shows the right message', async (_, answer, message, known) => {
  const store = createSignedInStore();
  store.dispatch(setReferralsProgramInfo(programme));
  backEnd.answers[WITHDRAWAL] = answer;
  store.dispatch(withdrawReward(request));
  await settle();
  const {error, rewardSucceededInfo} = store.getState().reward;
  expect(error).toMatch(message);
  expect(rewardSucceededInfo).toBeNull();
  expect(move).not.toHaveBeenCalled();
  // The old sum would suggest that nothing was sent.
  expect(store.getState().referral.programInfo).toEqual(known);
  expect(backEnd.countOf(PROGRAMME)).toBe(1);
});

test.each([
  [{body: {}}, ['Your money is on its way'], ''],
  [{status: 400, body: {message: 'Other account'}}, [], 'Other account'],
])('the answer %j is shown even if the form was left', async (answer, toasts, alert) => {
  const store = createSignedInStore();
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
  expect(move).not.toHaveBeenCalled();
});
