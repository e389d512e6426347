import {act, screen} from '@testing-library/react';
import type {AccountDetails, CreditBreakdown} from '#/api/types/account';
import type {BootstrapPayload} from '#/api/types/bootstrap';
import {navigate, navigateBack, type RouteName} from '#/core/navigation';
import {bootstrap, gotBootstrapResponse} from '#/session/bootstrap/actions';
import {backEnd} from '#/testing/backEnd';
import {press} from '#/testing/press';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {questRoutes} from '../quest/routes';
import {TavuAccountScreen} from './TavuAccountScreen';

const BOOTSTRAP = 'v2/bootstrap';
const DETAILS = 'v2/app/account';
const STATUS = 'v2/app/account/status-details';
const REFERRALS = 'user/referrals/info/v2';

const amount = (displayValue: string) => ({label: '', value: {displayValue}});
const details: AccountDetails = {
  userDisplayName: 'Ana López',
  memberSince: '',
  creditIncreaseContainers: [],
  creditContainer: {
    creditAvailable: amount('$900.00'),
    creditUsed: amount('$100.00'),
    totalCredit: amount('$1,000.00'),
    usagePercentage: 0.1,
    breakdown: {total: {} as CreditBreakdown, directLoan: {} as CreditBreakdown},
  },
};

const payloadWithCredit = (credit: number): BootstrapPayload => {
  const available = {amountE5: credit, currencyCode: 'MXN', displayValue: `${credit}`};
  return {
    userProfile: {displayName: 'Ana', hasReferrals: true, hasReferralsV2: true},
    creditBalance: {total: {available}} as BootstrapPayload['creditBalance'],
  };
};

async function open(initialRouteName: RouteName = 'Account') {
  const store = createSignedInStore();
  store.dispatch(gotBootstrapResponse(payloadWithCredit(900)));
  const accountRoute = {name: 'Account', getComponent: () => TavuAccountScreen} as const;
  renderRoutes(store, [accountRoute, ...questRoutes], initialRouteName);
  await wait(500);
  return store;
}

/** Returns the requests that were sent since this function was last called. */
const readRequests = () => backEnd.requests.splice(0).map(({path}) => path);

async function leaveAndReturn() {
  await act(async () => void navigate({routeName: 'VipBenefits'}));
  await act(async () => void navigateBack());
  await wait(500);
}

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  Object.assign(backEnd.responses, {
    [DETAILS]: {body: details},
    [STATUS]: {body: {}},
    [REFERRALS]: {body: {}},
  });
});
afterEach(() => jest.useRealTimers());

test('the account records are fetched once, and refetched after the credit has changed', async () => {
  const store = await open();
  expect(readRequests()).toEqual([REFERRALS, DETAILS, STATUS]);
  await leaveAndReturn();
  expect(readRequests()).toEqual([]);

  backEnd.responses[BOOTSTRAP] = {body: payloadWithCredit(700)};
  act(() => void store.dispatch(bootstrap()));
  await wait(500);
  expect(readRequests()).toEqual([BOOTSTRAP, DETAILS, STATUS]);
});

test('account records that failed to load are refetched by a retry', async () => {
  backEnd.responses[DETAILS] = {status: 500, body: {}};
  backEnd.responses[STATUS] = {status: 500, body: {}};
  await open();
  expect(screen.getAllByRole('alert')).toHaveLength(1);

  backEnd.responses[DETAILS] = {body: details};
  await press('Try again');
  expect(screen.getByText('$900.00')).toBeTruthy();
  expect(screen.getAllByRole('alert')).toHaveLength(1);

  backEnd.responses[STATUS] = {body: {}};
  await press('Try again');
  expect(screen.queryByRole('alert')).toBeNull();
});

const routes = questRoutes.map(({name}) => name);

test.each(routes)('a link can open %s before any record has loaded', async routeName => {
  backEnd.responses[DETAILS] = {status: 500, body: {}};
  backEnd.responses[STATUS] = {status: 500, body: {}};
  await open(routeName);
  expect(screen.getByRole('alert')).toBeTruthy();

  Object.assign(backEnd.responses, {[DETAILS]: {body: details}, [STATUS]: {body: {}}});
  await press('Please try again.');
  await press('My account');
  expect(screen.getByText('Ana López')).toBeTruthy();
});
