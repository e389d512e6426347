import {act, fireEvent, screen} from '@testing-library/react';
import {BadInputError} from '#/api/errors';
import {getCurrentScreen, navigate} from '#/core/navigation';
import {renderRoutes} from '#/testing/renderRoutes';
import {createStore} from '#/testing/store';
import {loggedOutRoutes} from '../routes';
import {signupRequestError} from '../sign-up/actions';

test.each([
  ['Este número ya tiene una cuenta.', 'PhoneAndEmailEntry'],
  ['Revisa tu dirección.', 'AddressCompletion'],
  ['No podemos crear tu cuenta.', 'CurpDetailsEntry'],
])('after the error "%s", the user can check their details on %s', async (message, routeName) => {
  const store = createStore();
  store.dispatch(signupRequestError(new BadInputError(undefined, {message})));
  renderRoutes(store, loggedOutRoutes, 'PhoneAndEmailEntry');
  await act(async () => void navigate({routeName: 'SignupErrorScreen'}));
  fireEvent.click(await screen.findByText('Check my details'));
  expect(getCurrentScreen()?.name).toBe(routeName);
});
