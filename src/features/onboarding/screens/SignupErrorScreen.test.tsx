import {fireEvent, screen} from '@testing-library/react';
import {BadInputError} from '#/api/errors';
import {getCurrentScreen} from '#/core/navigation';
import {renderRoutes} from '#/testing/renderRoutes';
import {createStore} from '#/testing/store';
import {loggedOutRoutes} from '../routes';
import {signupRequestError} from '../sign-up/actions';

test.each([
  ['Este número ya tiene una cuenta.', 'Log in', 'PhoneEntry', true],
  ['Revisa tu dirección.', 'Check my details', 'AddressCompletion', false],
])('the error "%s" has the button "%s"', async (message, button, routeName, signingIn) => {
  const store = createStore();
  store.dispatch(signupRequestError(new BadInputError(undefined, {message})));
  renderRoutes(store, loggedOutRoutes, 'SignupErrorScreen');
  fireEvent.click(await screen.findByText(button));
  expect(getCurrentScreen()?.name).toBe(routeName);
  expect(store.getState().onboarding.signingIn).toBe(signingIn);
});
