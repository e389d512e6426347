import {navigationRef} from '#/core/navigation';
import {hostToasts} from '#/core/toasts';
import {bootstrap, gotBootstrapResponse} from '#/session/bootstrap/actions';
import {pressInAlert, readAlert} from '#/testing/alert';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {getReferralsProgramInfo} from '../actions';
import {withdrawReward} from './actions';

const WITHDRAWAL = 'referrals/cash-reward';
const PROGRAMME = 'user/referrals/info';
const withdrawn = (totalCashRetired: string) => ({
  body: {rewardsStackingInfo: {cashRewardInfo: {amount: 200, totalCashRetired}}},
});
const request = {rewardUuid: 'reward', clabe: '646180155123400101'};

const dispatchNavigation = jest.spyOn(navigationRef, 'dispatch').mockImplementation();
const getCurrentRoute = jest.spyOn(navigationRef, 'getCurrentRoute');
const form = {key: 'form', name: 'CashRewardScreen'};

beforeEach(() => {
  jest.useFakeTimers();
  navigationRef.current = {
    addListener() {},
  } as never;
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  getCurrentRoute.mockReturnValue(form);
  dispatchNavigation.mockClear();
  document.body.replaceChildren();
  backEnd.open();
  backEnd.responses[PROGRAMME] = withdrawn('$0.00');
});

afterEach(() => jest.useRealTimers());

async function openForm() {
  const store = createSignedInStore();
  store.dispatch(gotBootstrapResponse({}));
  store.dispatch(getReferralsProgramInfo());
  await wait(100);
  return store;
}

test.each([
  ['contains a receipt', {body: {detailsHeader: '¡Listo!'}}, {detailsHeader: '¡Listo!'}],
  ['is empty', {}, {}],
])('a double press withdraws the reward once if the response %s', async (_, response, receipt) => {
  const store = await openForm();
  backEnd.responses[WITHDRAWAL] = response;
  store.dispatch(withdrawReward(request));
  store.dispatch(withdrawReward(request));
  await wait(100);
  expect(backEnd.requests.filter(({path}) => path === WITHDRAWAL)).toMatchObject([{body: request}]);
  expect(store.getState().reward).toEqual({
    error: '',
    isAwaitingNetworkRequest: false,
    rewardSucceededInfo: receipt,
  });
  // The receipt replaces the form, so that going back doesn't lead to the form again.
  expect(dispatchNavigation.mock.calls).toMatchObject([
    [{type: 'REPLACE', payload: {name: 'CashRewardSucceeded'}}],
  ]);
  expect(backEnd.countRequestsTo(PROGRAMME)).toBe(3);
});

test('a rejected withdrawal shows the reason', async () => {
  const store = await openForm();
  backEnd.responses[WITHDRAWAL] = {status: 400, body: {message: 'Other account'}};
  store.dispatch(withdrawReward(request));
  await wait(100);
  const {error, rewardSucceededInfo} = store.getState().reward;
  expect(error).toBe('Other account');
  expect(rewardSucceededInfo).toBeNull();
  expect(dispatchNavigation).not.toHaveBeenCalled();
});

test('a withdrawal whose response was lost is found by the total of all withdrawals', async () => {
  const store = await openForm();
  backEnd.responses[WITHDRAWAL] = {status: 504, body: {}};
  store.dispatch(withdrawReward(request));
  backEnd.responses[PROGRAMME] = withdrawn('$200.00');
  await wait(100);
  expect(dispatchNavigation.mock.calls).toMatchObject([
    [{type: 'REPLACE', payload: {name: 'CashRewardSucceeded'}}],
  ]);
  expect(store.getState().pendingOperations).toEqual([]);
});

test('an unconfirmed withdrawal blocks further withdrawals until its outcome is known', async () => {
  const store = await openForm();
  // An earlier reward was withdrawn on another phone.
  backEnd.responses[PROGRAMME] = withdrawn('$100.00');
  backEnd.responses[WITHDRAWAL] = {status: 503, body: {}};
  store.dispatch(withdrawReward(request));
  await wait(7000);
  expect(readAlert()).toMatch(/don't know yet.*\$200\.00/);
  store.dispatch(withdrawReward({...request, clabe: '012180015123400105'}));
  await wait(100);
  expect(backEnd.countRequestsTo(WITHDRAWAL)).toBe(1);
  expect(store.getState().reward.error).toBe('');

  document.body.replaceChildren();
  backEnd.responses[PROGRAMME] = withdrawn('$300.00');
  backEnd.responses['v2/bootstrap'] = {body: {}};
  store.dispatch(bootstrap());
  await wait(100);
  expect(readAlert()).toMatch(/It was made.*CLABE \*0101, \$200\.00/);
});

test('if the total stays the same, the user has to check whether an unconfirmed withdrawal was made', async () => {
  const store = await openForm();
  backEnd.responses['v2/bootstrap'] = {body: {}};
  backEnd.responses[WITHDRAWAL] = {status: 503, body: {}};
  store.dispatch(withdrawReward(request));
  await wait(7000);
  pressInAlert('Close');
  await wait(4 * 60_000);
  store.dispatch(bootstrap());
  await wait(100);
  expect(readAlert()).toMatch(/don't know yet.*Check whether/);
});

test('while the referral service is down, an unconfirmed withdrawal prevents a second one', async () => {
  const store = await openForm();
  backEnd.responses['v2/bootstrap'] = {body: {}};
  backEnd.responses[WITHDRAWAL] = {status: 503, body: {}, delayMs: 400};
  store.dispatch(withdrawReward(request));
  await wait(100);
  backEnd.responses[PROGRAMME] = {status: 500, body: {}, delayMs: 400};
  await wait(10_000);
  pressInAlert('Close');
  await wait(5 * 60_000);
  expect(readAlert()).toBe('');
  store.dispatch(withdrawReward({...request, clabe: '012180015123400105'}));
  await wait(100);
  expect(backEnd.countRequestsTo(WITHDRAWAL)).toBe(1);
});

test.each([
  [{body: {}}, ['Your money is on its way'], ''],
  [{status: 400, body: {message: 'Other account'}}, [], 'Other account'],
])(
  'the response %j to a withdrawal is shown even if the user has left the form',
  async (response, toasts, alert) => {
    const store = await openForm();
    const toastTitles: string[] = [];
    const stop = hostToasts(({title}) => toastTitles.push(title));
    backEnd.responses[WITHDRAWAL] = {...response, delayMs: 50};
    store.dispatch(withdrawReward(request));
    getCurrentRoute.mockReturnValue({key: 'home', name: 'Home'});
    await wait(100);
    stop();
    expect(toastTitles).toEqual(toasts);
    expect(readAlert()).toContain(alert);
    expect(store.getState().reward.error).toBe('');
    expect(dispatchNavigation).not.toHaveBeenCalled();
  },
);
