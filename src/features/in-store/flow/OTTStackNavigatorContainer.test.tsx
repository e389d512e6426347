import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, render, screen} from '@testing-library/react';
import {Provider} from 'react-redux';
import type {VirtualCard} from '#/api/types/inStore';
import type {LoanInfo, PaymentOption} from '#/api/types/loanOffer';
import {getOTTHeader} from '#/components/headers/screenOptions';
import {getCurrentScreen, navigateBack, navigationRef, type RouteName} from '#/core/navigation';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore, type createStore} from '#/testing/store';
import {
  setExistingCardAmount,
  setLoanInfo,
  setMerchantUuid,
  setOrderAmount,
  setPaymentOptions,
  setVirtualCard,
} from '../ott/actions';
import {OTTStackNavigatorContainer} from './OTTStackNavigatorContainer';

const Stack = createStackNavigator();
const plan = {uuid: 'a', title: '4 payments', subtitle: '', tabInstallmentLabel: '4'};

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
});
afterEach(() => jest.useRealTimers());

const settle = () => act(() => jest.advanceTimersByTimeAsync(500));

function signIn() {
  const store = createSignedInStore();
  store.dispatch(setMerchantUuid('shop'));
  return store;
}

async function open(store: ReturnType<typeof createStore>, routeName: RouteName) {
  const params = {screen: routeName, title: 'Shop x Tavu', params: {inStore: true}};
  render(
    <Provider store={store}>
      <NavigationContainer navigationInChildEnabled ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen
            component={OTTStackNavigatorContainer}
            initialParams={params}
            name="OTTFlow"
            options={getOTTHeader}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await settle();
}

const press = async (name: string | RegExp) => {
  fireEvent.click(screen.getByRole('button', {name}));
  await settle();
};
const isLive = (name: string) =>
  screen.getByRole('button', {name}).getAttribute('aria-disabled') !== 'true';

test('only an amount above zero leads on', async () => {
  await open(signIn(), 'OTTAmountEntry');
  const enter = (value: string) => {
    fireEvent.change(screen.getByRole('textbox'), {target: {value}});
    return isLive('Continue');
  };
  expect(['0.5', '0', '0.004', '1,250', '', 'abc'].filter(enter)).toEqual(['0.5', '1,250']);
});

test('a plan counts only for the amount that it was offered for', async () => {
  const store = signIn();
  store.dispatch(setOrderAmount('500'));
  store.dispatch(setPaymentOptions([plan as PaymentOption]));
  await open(store, 'OTTPaymentSelection');
  expect(isLive('Continue')).toBe(false);
  fireEvent.click(screen.getByRole('radio'));
  expect(isLive('Continue')).toBe(true);

  await press(/^Edit/);
  const field = screen.getByRole('textbox') as HTMLInputElement;
  expect(field.value).toBe('500.00');
  fireEvent.change(field, {target: {value: '8'}});
  act(() => void navigateBack());
  await settle();
  // What was typed and not confirmed doesn't take the place of the total.
  expect(store.getState().ott.orderAmount).toBe('50000');
  screen.getByRole('radio');

  await press(/^Edit/);
  fireEvent.change(screen.getByRole('textbox'), {target: {value: '800'}});
  await press('Continue');
  act(() => void navigateBack());
  await settle();
  expect(screen.queryByRole('radio')).toBeNull();

  await press('Continue');
  expect(getCurrentScreen()).toMatchObject({name: 'OTTAmountEntry', params: {inStore: true}});
  expect(backEnd.countOf('bnpl-order-loan')).toBe(0);
});

test('plans for an amount that is changed while they load are not shown', async () => {
  backEnd.answers['checkout/ott/order'] = {body: {checkoutToken: 'token'}, delayMs: 1000};
  backEnd.answers['v2/order/payment-options/token'] = {
    body: {isApproved: true, paymentOptions: [plan]},
  };
  await open(signIn(), 'OTTAmountEntry');
  const enter = (value: string) => fireEvent.change(screen.getByRole('textbox'), {target: {value}});
  enter('50');
  await press('Continue');
  enter('500');
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.queryByRole('radio')).toBeNull();

  await press('Continue');
  await act(() => jest.advanceTimersByTimeAsync(2000));
  screen.getByRole('radio');
});

/** Somebody with a card for $590.00, whose basket has grown. */
function signInWithCard() {
  const store = signIn();
  store.dispatch(setExistingCardAmount('59000'));
  store.dispatch(setVirtualCard({cardNumber: '5200 8282 8282 8210'} as VirtualCard));
  return store;
}

test('who has a card here is told what another one comes to', async () => {
  await open(signInWithCard(), 'OTTAmountEntry');
  screen.getByText(/one of \$590\.00 for your card at [^.]+\.$/);
  fireEvent.change(screen.getByRole('textbox'), {target: {value: '1,180'}});
  screen.getByText(/one of \$590\.00 .* \$1,180\.00.* \$1,770\.00/);
});

test('they are told again before they sign', async () => {
  const store = signInWithCard();
  store.dispatch(setOrderAmount('1180'));
  const loanInfo = {loanUuid: 'loan', breakdown: [], schedule: [], notes: []} as LoanInfo;
  store.dispatch(setLoanInfo(loanInfo));
  await open(store, 'OTTLoanConfirmation');
  screen.getByText(/one of \$590\.00 .* \$1,180\.00.* \$1,770\.00/);
});
