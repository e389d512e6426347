import {act, screen} from '@testing-library/react';
import type {PaymentOption} from '#/api/types/loanOffer';
import {navigate} from '#/core/navigation';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {getCreateLoanResponse, setLoanAmount, setRepaymentOption} from './actions';
import {directLoanRoutes} from './routes';

const plan = {uuid: 'plan', title: '4 payments', installments: 4} as PaymentOption;
const amount = {amount: {amountE5: 1, currencyCode: 'MXN'}, display: {displayValue: '$500.00'}};
const offer = {amount, repaymentOptions: [plan]};

const setBackEndLoan = (dueAt: string) => {
  const schedule = [{label: dueAt, value: '$125.00'}];
  backEnd.responses['direct-loan'] = {
    body: {loanInfo: {loanUuid: dueAt, breakdown: [], schedule, notes: []}},
  };
};

test('a loan form that stays open overnight requests the loan again with the new payment dates', async () => {
  jest.useFakeTimers();
  backEnd.open();
  backEnd.responses['loan/options'] = {body: {availableAmounts: [offer]}};
  setBackEndLoan('January 15');
  const store = createSignedInStore();
  const settle = () => act(() => jest.advanceTimersByTimeAsync(1500));
  renderRoutes(store, [{name: 'Home'}, ...directLoanRoutes]);
  act(() => void navigate({routeName: 'StartDirectLoan'}));
  await settle();
  for (const action of [setLoanAmount(offer), setRepaymentOption(plan), getCreateLoanResponse()]) {
    act(() => void store.dispatch(action));
  }
  await settle();
  screen.getByText('January 15');

  setBackEndLoan('January 31');
  jest.setSystemTime(Date.now() + 24 * 60 * 60_000);
  await settle();
  screen.getByText('January 31');
  jest.useRealTimers();
});
