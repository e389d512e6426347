import {render, screen} from '@testing-library/react';
import {Provider} from 'react-redux';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {ResendCode} from './ResendCode';

const renderButton = () =>
  render(
    <Provider store={createStore()}>
      <ResendCode onPress={() => {}} />
    </Provider>,
  );

test('the countdown includes the time in another app, where no timer runs', async () => {
  jest.useFakeTimers();
  renderButton();
  await wait(5000);
  expect(screen.getByRole('button').textContent).toContain('25');
  jest.setSystemTime(Date.now() + 40_000);
  await wait(1000);
  expect(screen.getByRole('button').textContent).not.toMatch(/\d/);
});

test('setting the clock back does not lengthen the countdown', async () => {
  jest.useFakeTimers();
  renderButton();
  jest.setSystemTime(Date.now() - 3_600_000);
  await wait(5000);
  expect(screen.getByRole('button').textContent).toContain('25');
});
