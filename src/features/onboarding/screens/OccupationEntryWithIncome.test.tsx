import {fireEvent, screen} from '@testing-library/react';
import {renderRoutes} from '#/testing/renderRoutes';
import {createStore} from '#/testing/store';
import {loggedOutRoutes} from '../routes';

test('who earns nothing can say so', async () => {
  const store = createStore();
  renderRoutes(store, loggedOutRoutes, 'OccupationEntryWithIncome');
  const income = await screen.findByRole('textbox', {name: /monthly income/});
  const isRefused = () => income.getAttribute('aria-invalid') === 'true';
  fireEvent.click(screen.getByText('CONTINUE'));
  expect(isRefused()).toBe(true);
  fireEvent.change(income, {target: {value: '$0'}});
  expect(isRefused()).toBe(false);
  expect(store.getState().signup.income).toBe(0);
});
