import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, render, screen} from '@testing-library/react';
import {Provider} from 'react-redux';
import type {AccountDetails, CreditBreakdown} from '#/api/types/account';
import type {BootstrapPayload} from '#/api/types/bootstrap';
import {ServerActionsProvider} from '#/components/serverActions';
import {navigate, navigateBack, navigationRef, type RouteName} from '#/core/navigation';
import {setCredentials} from '#/session/auth/actions';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {questRoutes} from '../quest/routes';
import {TavuAccountScreen} from './TavuAccountScreen';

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

const owning = (credit: number): BootstrapPayload => {
  const available = {amountE5: credit, currencyCode: 'MXN', displayValue: `${credit}`};
  return {
    userProfile: {displayName: 'Ana', hasReferrals: true, hasReferralsV2: true},
    creditBalance: {total: {available}} as BootstrapPayload['creditBalance'],
  };
};

const Stack = createStackNavigator();
const pass = () => act(() => jest.advanceTimersByTimeAsync(500));

async function open(initialRouteName: RouteName = 'Account') {
  const store = createStore();
  store.dispatch(setCredentials({accessToken: 'token', authAction: 'API'}));
  store.dispatch(gotBootstrapResponse(owning(900)));
  render(
    <Provider store={store}>
      <ServerActionsProvider start={() => {}}>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator initialRouteName={initialRouteName} screenOptions={{animation: 'none'}}>
            <Stack.Screen component={TavuAccountScreen} name="Account" />
            {questRoutes.map(route => (
              <Stack.Screen key={route.name} {...route} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </ServerActionsProvider>
    </Provider>,
  );
  await pass();
  return store;
}

/** What was asked for since this was read last. */
const readRequests = () => backEnd.requests.splice(0).map(({path}) => path);

async function leaveAndReturn() {
  await act(async () => void navigate({routeName: 'VipBenefits'}));
  await act(async () => void navigateBack());
  await pass();
}

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  Object.assign(backEnd.answers, {
    [DETAILS]: {body: details},
    [STATUS]: {body: {}},
    [REFERRALS]: {body: {}},
  });
});
afterEach(() => jest.useRealTimers());

test('the tab is fetched once, and again when the credit has changed', async () => {
  const store = await open();
  expect(readRequests()).toEqual([REFERRALS, DETAILS, STATUS]);
  await leaveAndReturn();
  expect(readRequests()).toEqual([]);

  act(() => void store.dispatch(gotBootstrapResponse(owning(700))));
  await pass();
  expect(readRequests()).toEqual([DETAILS, STATUS]);

  backEnd.answers[DETAILS] = {status: 500, body: {}};
  act(() => void store.dispatch(gotBootstrapResponse(owning(500))));
  await pass();
  expect(screen.getByRole('alert')).toBeTruthy();
  expect(screen.getByText('$900.00')).toBeTruthy();
  readRequests();
  await leaveAndReturn();
  expect(readRequests()).toEqual([DETAILS]);
});

test('what could not be fetched is told where it is missing, and asked for again', async () => {
  backEnd.answers[DETAILS] = {status: 500, body: {}};
  backEnd.answers[STATUS] = {status: 500, body: {}};
  await open();
  expect(screen.getAllByRole('alert')).toHaveLength(1);

  backEnd.answers[DETAILS] = {body: details};
  fireEvent.click(screen.getByText('Try again'));
  await pass();
  expect(screen.getByText('$900.00')).toBeTruthy();
  expect(screen.getAllByRole('alert')).toHaveLength(1);

  backEnd.answers[STATUS] = {body: {}};
  readRequests();
  await leaveAndReturn();
  expect(readRequests()).toContain(STATUS);
  expect(screen.queryByRole('alert')).toBeNull();
});

const routes = questRoutes.map(({name}) => name);

test.each(routes)('%s can be opened by a link, before anything was fetched', async routeName => {
  backEnd.answers[DETAILS] = {status: 500, body: {}};
  backEnd.answers[STATUS] = {status: 500, body: {}};
  await open(routeName);
  expect(screen.getByRole('alert')).toBeTruthy();

  Object.assign(backEnd.answers, {[DETAILS]: {body: details}, [STATUS]: {body: {}}});
  fireEvent.click(screen.getByText('Please try again.'));
  await pass();
  fireEvent.click(screen.getByText('My account'));
  await pass();
  expect(screen.getByText('Ana López')).toBeTruthy();
});
