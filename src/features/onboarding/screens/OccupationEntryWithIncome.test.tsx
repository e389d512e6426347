import {fireEvent, screen} from '@testing-library/react';
import {renderRoutes} from '#/testing/renderRoutes';
import {createStore} from '#/testing/store';
import {loggedOutRoutes} from '../routes';

test('an income can be typed in several formats, and a missing one shows an error', async () => {
  const store = createStore();
  renderRoutes(store, loggedOutRoutes, 'OccupationEntryWithIncome');
  const field = await screen.findByRole('textbox', {name: /monthly income/});
  const isRefused = () => field.getAttribute('aria-invalid') === 'true';
  fireEvent.click(screen.getByText('CONTINUE'));
  expect(isRefused()).toBe(true);
  for (const [typed, income] of [
    ['$0', null],
    ['15,000.50 pesos', 15_000],
    ['15.000', null],
    // The user has deleted a digit of "15,000".
    ['15,00', null],
    ['950.50', 950],
    ['15 mil', 15_000],
    ['quince', null],
  ] as const) {
    fireEvent.change(field, {target: {value: typed}});
    expect(store.getState().signup.income).toBe(income);
  }
  expect(isRefused()).toBe(true);

  fireEvent.change(field, {target: {value: '$1'}});
  screen.getByText(/more than \$1/);

  // The user has typed the amount to the left of the "$".
  fireEvent.change(field, {target: {value: '15000$'}});
  expect(field.getAttribute('value')).toBe('15000$');
  fireEvent.blur(field);
  expect(field.getAttribute('value')).toBe('$15,000');
  fireEvent.focus(field);
  expect(field.getAttribute('value')).toBe('$15000');
});
