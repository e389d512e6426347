import {renderHook} from '@testing-library/react';
import type {LoanApplicationState} from '#/api/types/session';
import {usePreApproved} from './hooks';

test('the status of the credit application is polled until the credit is approved', () => {
  jest.useFakeTimers();
  const requestStatus = jest.fn();
  const openLocation = jest.fn();
  const {rerender, result} = renderHook(
    ({status, hasLocation}: {status: LoanApplicationState; hasLocation: boolean}) =>
      usePreApproved(
        status,
        () => requestStatus(status),
        true,
        hasLocation,
        () => openLocation(),
      ),
    {initialProps: {status: 'CREDIT_CHECK_ACCEPTED_WB', hasLocation: false}},
  );
  jest.advanceTimersByTime(4000);
  expect(result.current).toBe(true);
  rerender({status: 'CREDIT_CHECKED', hasLocation: true});
  jest.advanceTimersByTime(2000);
  rerender({status: 'APPROVED', hasLocation: true});
  jest.advanceTimersByTime(60_000);
  expect(result.current).toBe(false);
  expect(requestStatus.mock.calls.flat()).toEqual([
    'CREDIT_CHECK_ACCEPTED_WB',
    'CREDIT_CHECK_ACCEPTED_WB',
    'CREDIT_CHECKED',
  ]);
  expect(openLocation).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
