import {screen} from '@testing-library/react';
import {setErrorMessage} from '#/session/signed-out/actions';
import {renderRoutes} from '#/testing/renderRoutes';
import {createStore} from '#/testing/store';
import {loggedOutRoutes} from '../routes';

test('if no CURP could be generated, the screen shows why', async () => {
  const store = createStore();
  const errorMessage = 'Con estos datos no hay una CURP';
  store.dispatch(setErrorMessage({screen: 'DocumentEntry', errorMessage}));
  renderRoutes(store, loggedOutRoutes, 'DocumentEntry');
  await screen.findByText(errorMessage);
});
