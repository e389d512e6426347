import {act, render, screen} from '@testing-library/react';
import {Provider} from 'react-redux';
import {createStore} from '#/testing/store';
import {ResendCode} from './ResendCode';

const renderButton = () =>
  render(
    <Provider store={createStore()}>
      <ResendCode onPress={() => {}} />
    </Provider>,
  );

test('the time that the person spends in another app counts, though no timer runs then', () => {
  jest.useFakeTimers();
  renderButton();
  act(() => jest.advanceTimersByTime(5000));
  expect(screen.getByRole('button').textContent).toContain('25');
  jest.setSystemTime(Date.now() + 40_000);
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByRole('button').textContent).not.toMatch(/\d/);
});

test('who sets the clock back waits no longer for another code', () => {
  jest.useFakeTimers();
  renderButton();
  jest.setSystemTime(Date.now() - 3_600_000);
  act(() => jest.advanceTimersByTime(5000));
  expect(screen.getByRole('button').textContent).toContain('25');
});
