import {
  fill,
  find,
  getLibrary,
  loggedErrors,
  press,
  pressAlertButton,
  startApp,
  TEST_TIMEOUT_MS,
  TIMEOUT,
  typePin,
} from './app';

test(
  'a user can verify their identity, starting from the notice on home',
  async () => {
    await startApp();
    await press('INICIAR SESIÓN');
    await fill('Ingresa tu número de teléfono', '+52 5512341019');
    await press('Continuar');
    await fill('Código', '12345');
    await press('CONTINUAR');
    await typePin('2580');

    await press('Verificar');
    const {Alert}: typeof import('react-native') = require('react-native');
    await press('Aceptar y continuar');
    await getLibrary().waitFor(() => expect(Alert.alert).toHaveBeenCalled(), TIMEOUT);
    await pressAlertButton('Continuar');
    await find('¡Gracias!');
    expect(loggedErrors).toEqual([]);
  },
  TEST_TIMEOUT_MS,
);
