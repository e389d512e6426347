import {fireEvent, screen} from '@testing-library/react';
import {renderRoutes} from '#/testing/renderRoutes';
import {createStore} from '#/testing/store';
import {loggedOutRoutes} from '../routes';

test('an income can be typed in several formats, and a missing one shows an error', async () => {
  const store = createStore();
  renderRoutes(store, loggedOutRoutes, 'OccupationEntryWithIncome');
  const field = await screen.findByRole('textbox', {name: /monthly income/});
  fireEvent.click(screen.getByText('CONTINUE'));
  expect(field.getAttribute('aria-invalid')).toBe('true');
  for (const [typed, income, shown] of [
    ['$15000', 15_000, '$15000'],
    ['$15,000', 15_000, '$15000'],
    ['$15.000', 15_000, '$15.000'],
    ['$15,000.50', 15_000, '$15000.50'],
    ['', 0, '$'],
    ['$1', 1, '$1'],
  ] as const) {
    fireEvent.change(field, {target: {value: typed}});
    expect(store.getState().signup.income).toBe(income);
    expect(field.getAttribute('value')).toBe(shown);
  }
  screen.getByText(/more than \$1/);
});
