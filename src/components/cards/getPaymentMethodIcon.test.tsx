import {render, screen} from '@testing-library/react';
import {getPaymentMethodIcon} from './getPaymentMethodIcon';

test.each([
  ['MasterCard', 'Mastercard'],
  ['Efectivo', 'Efectivo'],
  [null, 'Tavu'],
])('the icon of the payment method %s has the accessible name %s', (method, name) => {
  render(getPaymentMethodIcon(method));
  screen.getByRole('img', {name});
});
