import {act, fireEvent, screen} from '@testing-library/react';
import type {BootstrapPayload} from '#/api/types/bootstrap';
import type {VipPlusSubscriptionActions} from '#/api/types/vipPlus';
import {getCurrentScreen, navigate, navigateBack, type RouteName} from '#/core/navigation';
import {storeReference} from '#/core/storeReference';
import {hostToasts} from '#/core/toasts';
import {logOutRequestCompleted} from '#/session/auth/actions';
import {bootstrap} from '#/session/bootstrap/actions';
import {verifiedLockScreenPin} from '#/session/pin-lock/actions';
import {readAlert} from '#/testing/alert';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createStore} from '#/testing/store';
import {vipPlusRoutes} from './routes';

const LOAN = 'vip-plus-loan';
const ACTIVE_LOANS = 'v2/app/repayment/active-and-authorized-loans';
const text = (value: string) => ({label: value, value});

const offered: BootstrapPayload = {
  vipPlusContainer: {
    title: '',
    description: '',
    actionLabel: '',
    actionType: '',
    benefitsContainer: {
      header: '',
      title: '',
      benefits: [{title: 'No interest', isOnlyVipPlus: true}],
      actionLabel: 'Subscribe',
    },
  },
};

const subscribed = (...actions: VipPlusSubscriptionActions[]): BootstrapPayload => ({
  vipPlusDetails: {
    status: text('Status'),
    startDate: text('Start'),
    expiryDate: text('End'),
    actions,
    loanUuid: 'loan',
  },
});

const drawnUp = {loanInfo: {loanUuid: 'loan', breakdown: [], schedule: [], notes: []}};

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const routeInFront = () => getCurrentScreen()?.name;
const open = (routeName: RouteName) => act(async () => void navigate({routeName} as never));
const goBack = () => act(async () => void navigateBack());
const press = (label: string) => fireEvent.click(screen.getAllByText(label).at(-1) as HTMLElement);

/** Sets what the back end says about the user from now on. */
function tell(payload: BootstrapPayload) {
  backEnd.answers['v2/bootstrap'] = {body: payload};
}

/** Opens a screen over the account, for a user with this payload. */
async function start(routeName: RouteName, payload: BootstrapPayload) {
  tell(payload);
  const store = createStore();
  store.dispatch(verifiedLockScreenPin());
  store.dispatch(bootstrap());
  const others = (['Home', 'Account', 'LoanDetails'] as const).map(name => ({name}));
  renderRoutes(store, [...others, ...vipPlusRoutes]);
  await pass(1);
  await open('Account');
  await open(routeName);
  await pass(1);
}

beforeEach(() => {
  jest.useFakeTimers();
  document.body.innerHTML = '';
  backEnd.open();
});
afterEach(() => jest.useRealTimers());

test.each<[string, BootstrapPayload, RouteName]>([
  ['who could subscribe', offered, 'VipPlusSubscribe'],
  ['a subscriber', {...offered, ...subscribed('DISABLE_AUTO_RENEW')}, 'VipPlusSettings'],
  ['whose has lapsed', {...offered, ...subscribed('CREATE_NEW_SUBSCRIPTION')}, 'VipPlusSubscribe'],
  ['nobody it is offered to', {}, 'Home'],
])('the offer opens the right screen: %s', async (_, payload, routeName) => {
  await start('VipPlusSubscribe', payload);
  expect(routeInFront()).toBe(routeName);
  if (routeName === 'VipPlusSettings') {
    await goBack();
    expect(routeInFront()).toBe('Account');
  }
});

test('a subscription is bought once, and the way back from it leads to the account', async () => {
  await start('VipPlusSubscribe', offered);
  screen.getByText('$150.00MXN + Tax every 3 months. It renews automatically until you cancel it.');
  backEnd.answers[LOAN] = {body: drawnUp, delayMs: 50};
  press('Subscribe');
  press('Subscribe');
  await pass(50);
  expect(routeInFront()).toBe('VipPlusCreateLoan');
  expect(backEnd.countOf(LOAN)).toBe(1);

  backEnd.answers[LOAN] = {body: {title: 'Welcome', subtitle: ''}, delayMs: 50};
  tell(subscribed('DISABLE_AUTO_RENEW'));
  press('ACCEPT');
  press('ACCEPT');
  await pass(100);
  expect(backEnd.requests.filter(({path}) => path === LOAN).at(-1)?.body).toEqual({
    loanUuid: 'loan',
  });
  expect(backEnd.countOf(LOAN)).toBe(2);
  expect(backEnd.countOf('v2/bootstrap')).toBe(2);
  expect(routeInFront()).toBe('VipPlusSuccess');
  await goBack();
  expect(routeInFront()).toBe('Account');

  await open('VipPlusCreateLoan');
  expect(screen.queryByText('ACCEPT')).toBeNull();
});

test('who leaves while they subscribe stays where they are, and hears of it', async () => {
  const showToast = jest.fn();
  const stop = hostToasts(showToast);
  await start('VipPlusSubscribe', offered);
  backEnd.answers[LOAN] = {body: drawnUp};
  press('Subscribe');
  await pass(1);
  backEnd.answers[LOAN] = {body: {title: 'Welcome', subtitle: ''}, delayMs: 50};
  press('ACCEPT');
  await goBack();
  await pass(100);
  expect(routeInFront()).toBe('VipPlusSubscribe');
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({title: 'Welcome'}));
  stop();
});

test.each([
  ['refused', {status: 400, body: {message: 'Not today'}}, 'Not today', 'Not today'],
  ['answered with nothing', {}, 'Something', "don't know yet"],
  ['answered with an empty record', {body: {}}, 'Something', "don't know yet"],
])('a subscription that is %s is not bought', async (_, answer, message, whenConfirmed) => {
  await start('VipPlusSubscribe', offered);
  backEnd.answers[LOAN] = answer;
  press('Subscribe');
  await pass(1);
  expect(readAlert()).toMatch(message);
  expect(routeInFront()).toBe('VipPlusSubscribe');

  document.querySelector('dialog')?.remove();
  backEnd.answers[LOAN] = {body: drawnUp};
  press('Subscribe');
  await pass(1);
  backEnd.answers[LOAN] = answer;
  press('ACCEPT');
  await pass(7000);
  expect(readAlert()).toMatch(whenConfirmed);
  expect(routeInFront()).toBe('VipPlusCreateLoan');
});

test('a subscription whose confirmation was lost is found, and not bought again', async () => {
  await start('VipPlusSubscribe', offered);
  backEnd.answers[LOAN] = {body: drawnUp};
  press('Subscribe');
  await pass(1);
  backEnd.answers[LOAN] = {status: 500};
  backEnd.answers['loan/details/loan/v2'] = {body: {overview: {}, paymentSchedule: {}}};
  backEnd.answers[ACTIVE_LOANS] = {body: {upcomingLoans: [{loanUuid: 'loan'}]}};
  tell(subscribed('DISABLE_AUTO_RENEW'));
  press('ACCEPT');
  await pass(1);
  expect(routeInFront()).toBe('LoanDetails');
  await open('VipPlusCreateLoan');
  expect(screen.queryByText('ACCEPT')).toBeNull();
});

test('the renewal is stopped once, and a failure to do so is not told as a success', async () => {
  await start('VipPlusSettings', subscribed('DISABLE_AUTO_RENEW'));
  backEnd.answers[`${LOAN}/loan/opt-out`] = {status: 400, body: {message: 'Not today'}};
  press('Cancel subscription');
  await pass(1);
  expect(readAlert()).toMatch('Not today');

  document.querySelector('dialog')?.remove();
  backEnd.answers[`${LOAN}/loan/opt-out`] = {delayMs: 50};
  tell(subscribed('ENABLE_AUTO_RENEW'));
  press('Cancel subscription');
  press('Cancel subscription');
  await pass(50);
  expect(readAlert()).toMatch('has been canceled');
  expect(backEnd.countOf(`${LOAN}/loan/opt-out`)).toBe(2);
  expect(screen.getByText('Renew subscription')).toBeTruthy();
});

test('a logout while a cancellation is in flight shows no success message', async () => {
  await start('VipPlusSettings', subscribed('DISABLE_AUTO_RENEW'));
  backEnd.answers[`${LOAN}/loan/opt-out`] = {delayMs: 5000};
  press('Cancel subscription');
  await pass(1000);
  act(() => void storeReference.dispatch(logOutRequestCompleted()));
  await pass(1000);
  expect(readAlert()).toBe('');
});

test('a cancellation whose answer was lost is found', async () => {
  await start('VipPlusSettings', subscribed('DISABLE_AUTO_RENEW'));
  backEnd.answers[`${LOAN}/loan/opt-out`] = {status: 500};
  tell(subscribed('ENABLE_AUTO_RENEW'));
  press('Cancel subscription');
  await pass(50);
  expect(readAlert()).toMatch('has been canceled');
  expect(screen.getByText('Renew subscription')).toBeTruthy();
});

test('a cancellation that failed is told at once, and can be tried again', async () => {
  const showToast = jest.fn();
  hostToasts(showToast);
  await start('VipPlusSettings', subscribed('DISABLE_AUTO_RENEW'));
  backEnd.answers[`${LOAN}/loan/opt-out`] = {status: 500};
  backEnd.answers['v2/bootstrap'] = {status: 500};
  press('Cancel subscription');
  await pass(50);
  expect(readAlert()).toMatch('encountered an error');

  document.querySelector('dialog')?.remove();
  backEnd.answers[`${LOAN}/loan/opt-out`] = {};
  press('Cancel subscription');
  await pass(10_000);
  expect(readAlert()).toMatch('has been canceled');
  expect(screen.queryByText('Cancel subscription')).toBeNull();
  tell(subscribed('ENABLE_AUTO_RENEW'));
  // The subscription could not be fetched anew so far.
  act(() => showToast.mock.lastCall[0].onPress());
  await pass(50);
  expect(screen.getByText('Renew subscription')).toBeTruthy();
});
