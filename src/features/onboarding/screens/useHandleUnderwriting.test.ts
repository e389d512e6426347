import {NavigationContext} from '@react-navigation/native';
import {act, renderHook} from '@testing-library/react';
import {createElement, type PropsWithChildren} from 'react';
import type {LoanApplicationState} from '#/api/types/session';
import {navigationRef} from '#/core/navigation';
import {useHandleUnderwriting} from './useHandleUnderwriting';

jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation();

const WAITING = 'CREDIT_CHECK_ACCEPTED_WB';

// Each case starts with the application's successive states. `requests` is the number of status requests
// within six seconds after the last state.
test.each<[(string | null)[], {hasLocation: boolean; goesHome: boolean; requests: number}]>([
  [[WAITING], {hasLocation: false, goesHome: false, requests: 3}],
  [[WAITING], {hasLocation: true, goesHome: true, requests: 3}],
  [['CREDIT_CHECK_ACCEPTED'], {hasLocation: true, goesHome: false, requests: 0}],
  [[WAITING, 'CREDIT_CHECK_ACCEPTED'], {hasLocation: false, goesHome: false, requests: 3}],
  [[WAITING, 'APPROVED'], {hasLocation: false, goesHome: true, requests: 0}],
  [[WAITING, 'UNHEARD_OF'], {hasLocation: false, goesHome: true, requests: 0}],
  [[null], {hasLocation: false, goesHome: true, requests: 1}],
])('the application states %j lead to %j', (states, {hasLocation, goesHome, requests}) => {
  jest.useFakeTimers();
  navigate.mockClear();
  const request = jest.fn();
  const {rerender, unmount} = renderHook(
    (state: string | null) =>
      useHandleUnderwriting(state as LoanApplicationState, hasLocation, request),
    {initialProps: states[0] ?? null},
  );
  for (const state of states.slice(1)) {
    rerender(state);
  }
  jest.advanceTimersByTime(6000);
  expect(navigate.mock.calls.length > 0).toBe(goesHome);
  expect(request).toHaveBeenCalledTimes(requests);

  unmount();
  jest.advanceTimersByTime(6000);
  jest.useRealTimers();
  expect(request).toHaveBeenCalledTimes(requests);
});

test('if another screen covers the application, an approval opens the home screen only after the user returns', () => {
  navigate.mockClear();
  let isFocused = false;
  let changeFocus = () => {};
  const screen = {
    isFocused: () => isFocused,
    addListener(_: string, listener: () => void) {
      changeFocus = listener;
    },
  };
  const wrapper = ({children}: PropsWithChildren) =>
    createElement(NavigationContext.Provider, {value: screen as never}, children);
  renderHook(() => useHandleUnderwriting('APPROVED' as LoanApplicationState, false, jest.fn()), {
    wrapper,
  });
  expect(navigate).not.toHaveBeenCalled();
  isFocused = true;
  act(() => changeFocus());
  expect(navigate).toHaveBeenCalledTimes(1);
});
