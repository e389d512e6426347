import {act, fireEvent, screen} from '@testing-library/react';
import {BadInputError} from '#/api/errors';
import {getCurrentScreen, navigate} from '#/core/navigation';
import {renderRoutes} from '#/testing/renderRoutes';
import {createStore} from '#/testing/store';
import {loggedOutRoutes} from '../routes';
import {signupRequestError} from '../sign-up/actions';

test.each([
  ['Email', 'SignupErrorScreen'],
  ['Phone number', 'PhoneAndEmailEntry'],
  ['Personal information', 'CurpDetailsEntry'],
  ['Address', 'AddressCompletion'],
  ['New PIN', 'SignupPinEntry'],
])('after any rejection, the user can correct "%s" on %s', async (detail, routeName) => {
  const message = 'No podemos crear tu cuenta. Te enviamos un correo con el motivo.';
  const store = createStore();
  store.dispatch(signupRequestError(new BadInputError(undefined, {message})));
  renderRoutes(store, loggedOutRoutes, 'PhoneAndEmailEntry');
  await act(async () => void navigate({routeName: 'SignupErrorScreen'}));
  await screen.findByText(message);
  fireEvent.click(screen.getByRole('button', {name: detail}));
  expect(getCurrentScreen()?.name).toBe(routeName);
});
