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

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test.each([
  ['a toast repeats a receipt that the user has closed at once', async () => {}, [[toast]]],
  ['no toast repeats a receipt that was visible for a second', () => wait(1000), []],
  [
    'a toast repeats a receipt that another screen has covered',
    async () => {
      act(() => void navigate({routeName: 'NotificationPrompt'} as never));
      await wait(5000);
      act(() => void navigateBack());
    },
    [[toast]],
  ],
])('%s', async (_, stay, toasts) => {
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
  expect(showToast.mock.calls).toEqual(toasts);
  stop();
  jest.useRealTimers();
});
