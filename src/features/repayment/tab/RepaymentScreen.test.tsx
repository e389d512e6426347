import {act, screen} from '@testing-library/react';
import {recordsChanged} from '#/core/cachedRecords';
import {backEnd} from '#/testing/backEnd';
import {press} from '#/testing/press';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {RepaymentScreen} from './RepaymentScreen';

const listPayments = (count: number) =>
  Array.from({length: count}, (_, index) => ({
    key: `${index}`,
    dateTitle: 'Due on',
    dateValue: `May ${index + 1}`,
    amountTitle: 'Amount',
    amountValue: {displayValue: '$100.00'},
  }));

const path = (name: string) => `v2/app/repayment/${name}`;

async function open(upcoming: number, past: number, cardStatements = {}) {
  const store = createSignedInStore();
  Object.assign(backEnd.responses, {
    [path('active-and-authorized-loans')]: {body: {upcomingLoans: []}},
    [path('paid-loans')]: {body: {}},
    [path('use-everywhere-statement')]: {body: cardStatements},
    [path('upcoming-payments')]: {body: {payments: listPayments(upcoming)}},
    [path('past-payments')]: {body: {pastPayments: listPayments(past)}},
  });
  renderRoutes(store, [
    {name: 'Repayment', getComponent: () => RepaymentScreen},
    {name: 'MakePaymentSingleOption'},
  ]);
  await wait();
  return store;
}

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
});
afterEach(() => jest.useRealTimers());

test.each([
  [5, 6, 10, 1],
  [6, 0, 5, 1],
  [0, 3, 3, 0],
])(
  'of %d upcoming and %d past payments, %d are listed, and %d lists have the button "See more"',
  async (upcoming, past, rows, more) => {
    await open(upcoming, past);
    expect(screen.queryAllByRole('button', {name: /May \d/})).toHaveLength(rows);
    expect(screen.queryAllByText('See more')).toHaveLength(more);
    expect(screen.queryAllByText(/^No (upcoming|past) payments$/)).toHaveLength(
      [upcoming, past].filter(count => count === 0).length,
    );
  },
);

test('if one section fails to load, the other sections are still shown', async () => {
  const details = {
    totalDue: {},
    speiRepaymentDetails: {},
    notice: {title: 'You are late', subtitle: '', action: {type: 'REPAY_LOAN'}},
  };
  backEnd.responses[path('make-payment-details')] = {status: 500, body: {}};
  const {dispatch} = await open(1, 1);
  expect(screen.getAllByRole('button', {name: /May 1/})).toHaveLength(2);
  expect(screen.getByRole('alert').textContent).toMatch(/error/);
  // The error stays visible while the app refetches in the background.
  backEnd.responses[path('make-payment-details')] = {status: 500, delayMs: 1000};
  act(() => void dispatch(recordsChanged(['debt'])));
  await wait();
  expect(screen.getByRole('alert').textContent).toMatch(/error/);
  await wait(1000);

  backEnd.responses[path('make-payment-details')] = {body: details};
  await press('Try again');
  expect(screen.getByText('You are late')).toBeTruthy();
  expect(screen.queryByRole('alert')).toBeNull();
});

test('only card statements with an amount due are listed', async () => {
  const createStatement = (key: string, greaterThanZero: boolean) => ({
    key,
    title: key,
    amountDue: {greaterThanZero},
  });
  await open(0, 0, {
    currentStatement: createStatement('January', false),
    pastStatement: createStatement('December', true),
  });
  screen.getByText('December');
  expect(screen.queryByText('January')).toBeNull();
});
