import {act} from '@testing-library/react';
import {navigate, navigateBack} from '#/core/navigation';
import {hostToasts} from '#/core/toasts';
import {renderRoutes} from '#/testing/renderRoutes';
import {createStore} from '#/testing/store';
import {ReceiptScreen} from './ReceiptScreen';

const Receipt = () => (
  <ReceiptScreen
    buttonText="Done"
    details={[
      {label: 'To', value: '6461 8015'},
      {label: 'Plan', value: '4 months'},
      {label: 'First payment', value: '$534.80'},
      {label: 'Total', value: '$2,139.20'},
    ]}
    detailsTitle="Details"
    onButtonPress={() => {}}
    title="Your loan is on its way"
  />
);

const toast = {
  type: 'success',
  title: 'Your loan is on its way',
  text: 'To: 6461 8015\nFirst payment: $534.80\nTotal: $2,139.20',
};

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test.each([
  ['closed as it opens', async () => {}, [[toast]]],
  ['seen for a second', () => pass(1000), []],
  [
    'covered by a question all the time',
    async () => {
      act(() => void navigate({routeName: 'NotificationPrompt'} as never));
      await pass(5000);
      act(() => void navigateBack());
    },
    [[toast]],
  ],
])('a receipt that is %s', async (_, stay, told) => {
  jest.useFakeTimers();
  const showToast = jest.fn();
  const stop = hostToasts(showToast);
  renderRoutes(createStore(), [
    {name: 'Home'},
    {name: 'SuccessDirectLoan', getComponent: () => Receipt},
    {name: 'NotificationPrompt'},
  ]);
  act(() => void navigate({routeName: 'SuccessDirectLoan'} as never));
  await stay();
  act(() => void navigateBack());
  expect(showToast.mock.calls).toEqual(told);
  stop();
  jest.useRealTimers();
});
