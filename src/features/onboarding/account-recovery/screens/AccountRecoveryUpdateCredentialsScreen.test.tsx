import {fireEvent, screen, waitFor} from '@testing-library/react';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createStore} from '#/testing/store';
import {loggedOutRoutes} from '../../routes';

const valid = {email: 'ana@correo.mx', pin: '7391', phoneNumber: '55 9876 5432'};

test.each([
  ['an incomplete e-mail address', {email: 'ana@correo'}, /Invalid email/],
  ['an easily guessed PIN', {pin: '1234'}, /consecutive numbers/],
  ['an incomplete phone number', {phoneNumber: '55 9876'}, /Invalid phone number/],
])('an account cannot be recovered with %s', async (_, invalid, message) => {
  backEnd.open();
  renderRoutes(createStore(), loggedOutRoutes, 'AccountRecoveryUpdateCredentialsScreen');
  await screen.findByText('Confirm');
  const submit = ({email, phoneNumber, pin}: typeof valid) => {
    const type = (label: string | RegExp, value: string) =>
      fireEvent.change(screen.getByLabelText(label), {target: {value}});
    type('Email', email);
    type('Phone number', phoneNumber);
    for (const [index, digit] of [...pin].entries()) {
      type(new RegExp(`PIN: ${index + 1}`), digit);
    }
    fireEvent.click(screen.getByText('Confirm'));
  };
  submit({...valid, ...invalid});
  screen.getByText(message);
  expect(backEnd.requests).toEqual([]);
  submit(valid);
  await waitFor(() => expect(backEnd.requests).toHaveLength(1));
});
