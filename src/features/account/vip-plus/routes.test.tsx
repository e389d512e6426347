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
import {wait} from '#/testing/wait';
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

const loanOffer = {loanInfo: {loanUuid: 'loan', breakdown: [], schedule: [], notes: []}};

const getCurrentRoute = () => getCurrentScreen()?.name;
const open = (routeName: RouteName) => act(async () => void navigate({routeName} as never));
const goBack = () => act(async () => void navigateBack());
const press = (label: string) => fireEvent.click(screen.getAllByText(label).at(-1) as HTMLElement);

/** Sets the bootstrap payload that the back end sends from now on. */
function setPayload(payload: BootstrapPayload) {
  backEnd.responses['v2/bootstrap'] = {body: payload};
}

/** Opens a screen on top of the account tab, for a user with this bootstrap payload. */
async function start(routeName: RouteName, payload: BootstrapPayload) {
  setPayload(payload);
  const store = createStore();
  store.dispatch(verifiedLockScreenPin());
  store.dispatch(bootstrap());
  const otherRoutes = (['Home', 'Account', 'LoanDetails'] as const).map(name => ({name}));
  renderRoutes(store, [...otherRoutes, ...vipPlusRoutes]);
  await wait(1);
  await open('Account');
  await open(routeName);
  await wait(1);
}

beforeEach(() => {
  jest.useFakeTimers();
  document.body.innerHTML = '';
  backEnd.open();
});
afterEach(() => jest.useRealTimers());

test.each<[string, BootstrapPayload, RouteName]>([
  ['a user with an offer sees the offer', offered, 'VipPlusSubscribe'],
  [
    'a subscriber sees the settings of the subscription',
    {...offered, ...subscribed('DISABLE_AUTO_RENEW')},
    'VipPlusSettings',
  ],
  [
    'a user whose subscription has expired sees the offer',
    {...offered, ...subscribed('CREATE_NEW_SUBSCRIPTION')},
    'VipPlusSubscribe',
  ],
  ['a user without an offer sees the home screen', {}, 'Home'],
])('after opening the VIP Plus offer, %s', async (_, payload, routeName) => {
  await start('VipPlusSubscribe', payload);
  expect(getCurrentRoute()).toBe(routeName);
  if (routeName === 'VipPlusSettings') {
    await goBack();
    expect(getCurrentRoute()).toBe('Account');
  }
});

test('a double press buys one subscription, and going back then leads to the account', async () => {
  await start('VipPlusSubscribe', offered);
  backEnd.responses[LOAN] = {body: loanOffer, delayMs: 50};
  press('Subscribe');
  press('Subscribe');
  await wait(50);
  expect(getCurrentRoute()).toBe('VipPlusCreateLoan');
  expect(backEnd.countRequestsTo(LOAN)).toBe(1);

  backEnd.responses[LOAN] = {body: {title: 'Welcome', subtitle: ''}, delayMs: 50};
  setPayload(subscribed('DISABLE_AUTO_RENEW'));
  press('ACCEPT');
  press('ACCEPT');
  await wait(100);
  expect(backEnd.requests.filter(({path}) => path === LOAN).at(-1)?.body).toEqual({
    loanUuid: 'loan',
  });
  expect(backEnd.countRequestsTo(LOAN)).toBe(2);
  expect(backEnd.countRequestsTo('v2/bootstrap')).toBe(2);
  expect(getCurrentRoute()).toBe('VipPlusSuccess');
  await goBack();
  expect(getCurrentRoute()).toBe('Account');

  await open('VipPlusCreateLoan');
  expect(screen.queryByText('ACCEPT')).toBeNull();
});

test('if the user goes back while the subscription is being confirmed, a toast shows the result', async () => {
  const showToast = jest.fn();
  const stop = hostToasts(showToast);
  await start('VipPlusSubscribe', offered);
  backEnd.responses[LOAN] = {body: loanOffer};
  press('Subscribe');
  await wait(1);
  backEnd.responses[LOAN] = {body: {title: 'Welcome', subtitle: ''}, delayMs: 50};
  press('ACCEPT');
  await goBack();
  await wait(100);
  expect(getCurrentRoute()).toBe('VipPlusSubscribe');
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({title: 'Welcome'}));
  stop();
});

test.each([
  ['a rejection', {status: 400, body: {message: 'Not today'}}, 'Not today', 'Not today'],
  ['an empty response', {}, 'Something', "don't know yet"],
  ['an empty object', {body: {}}, 'Something', "don't know yet"],
])(
  'after %s, an alert says why the user is not subscribed',
  async (_, response, message, whenConfirmed) => {
    await start('VipPlusSubscribe', offered);
    backEnd.responses[LOAN] = response;
    press('Subscribe');
    await wait(1);
    expect(readAlert()).toMatch(message);
    expect(getCurrentRoute()).toBe('VipPlusSubscribe');

    document.querySelector('dialog')?.remove();
    backEnd.responses[LOAN] = {body: loanOffer};
    press('Subscribe');
    await wait(1);
    backEnd.responses[LOAN] = response;
    press('ACCEPT');
    await wait(7000);
    expect(readAlert()).toMatch(whenConfirmed);
    expect(getCurrentRoute()).toBe('VipPlusCreateLoan');
  },
);

test('a subscription whose response was lost cannot be confirmed again', async () => {
  await start('VipPlusSubscribe', offered);
  backEnd.responses[LOAN] = {body: loanOffer};
  press('Subscribe');
  await wait(1);
  backEnd.responses[LOAN] = {status: 500};
  backEnd.responses['loan/details/loan/v2'] = {body: {overview: {}, paymentSchedule: {}}};
  backEnd.responses[ACTIVE_LOANS] = {body: {upcomingLoans: [{loanUuid: 'loan'}]}};
  setPayload(subscribed('DISABLE_AUTO_RENEW'));
  press('ACCEPT');
  await wait(1);
  expect(getCurrentRoute()).toBe('LoanDetails');
  await open('VipPlusCreateLoan');
  expect(screen.queryByText('ACCEPT')).toBeNull();
});

test('an order that is confirmed late is closed', async () => {
  await start('VipPlusSubscribe', offered);
  backEnd.responses[LOAN] = {body: loanOffer};
  press('Subscribe');
  await wait(1);
  backEnd.responses[LOAN] = {};
  press('ACCEPT');
  await wait(7000);
  press('Close');
  backEnd.responses[ACTIVE_LOANS] = {body: {upcomingLoans: [{loanUuid: 'loan'}]}};
  setPayload(subscribed('DISABLE_AUTO_RENEW'));
  act(() => void storeReference.dispatch(bootstrap()));
  await wait(1000);
  expect(readAlert()).toMatch('It was made');
  expect(getCurrentRoute()).toBe('Home');
});

test('a double press on the cancellation sends one request', async () => {
  await start('VipPlusSettings', subscribed('DISABLE_AUTO_RENEW'));
  backEnd.responses[`${LOAN}/loan/opt-out`] = {status: 400, body: {message: 'Not today'}};
  press('Cancel subscription');
  await wait(1);
  expect(readAlert()).toMatch('Not today');

  document.querySelector('dialog')?.remove();
  backEnd.responses[`${LOAN}/loan/opt-out`] = {delayMs: 50};
  setPayload(subscribed('ENABLE_AUTO_RENEW'));
  press('Cancel subscription');
  press('Cancel subscription');
  await wait(50);
  expect(readAlert()).toMatch('has been canceled');
  expect(backEnd.countRequestsTo(`${LOAN}/loan/opt-out`)).toBe(2);
  expect(screen.getByText('Renew subscription')).toBeTruthy();
});

test('a cancellation shows no success message if the user logs out before the response', async () => {
  await start('VipPlusSettings', subscribed('DISABLE_AUTO_RENEW'));
  backEnd.responses[`${LOAN}/loan/opt-out`] = {delayMs: 5000};
  press('Cancel subscription');
  await wait(1000);
  act(() => void storeReference.dispatch(logOutRequestCompleted()));
  await wait(1000);
  expect(readAlert()).toBe('');
});

test('a failed cancellation shows an error at once, and can be retried', async () => {
  await start('VipPlusSettings', subscribed('DISABLE_AUTO_RENEW'));
  backEnd.responses[`${LOAN}/loan/opt-out`] = {status: 500};
  backEnd.responses['v2/bootstrap'] = {status: 500};
  press('Cancel subscription');
  await wait(50);
  expect(readAlert()).toMatch('encountered an error');

  document.querySelector('dialog')?.remove();
  backEnd.responses[`${LOAN}/loan/opt-out`] = {};
  press('Cancel subscription');
  await wait(50);
  expect(readAlert()).toMatch('has been canceled');
});
