import {waitFor} from '@testing-library/react';
import {hashSync} from 'bcryptjs';
import {crashReports} from '#/platform/crashReports';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {createBillPayment, updateConfirmationPin} from './actions';

const report = jest.spyOn(crashReports, 'recordError').mockImplementation();

test.each([
  ['1111', 'Incorrect PIN, try again', []],
  ['2580', null, ['No bill set']],
])('entering the PIN %s without a selected bill pays nothing', async (pin, message, reports) => {
  report.mockClear();
  backEnd.open();
  backEnd.responses['v2/bootstrap'] = {body: {pinHash: hashSync('2580', 4)}};
  const store = createSignedInStore();
  store.dispatch(updateConfirmationPin(pin));
  store.dispatch(createBillPayment());
  await waitFor(() =>
    expect(store.getState().billPayment).toMatchObject({
      isAwaitingNetworkRequest: false,
      pinCode: '',
      pinErrorMessage: message,
    }),
  );
  expect(report.mock.calls.map(([error]) => error.message)).toEqual(reports);
  expect(backEnd.countRequestsTo('payments/bills')).toBe(0);
});
