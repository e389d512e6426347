import {Platform} from 'react-native';
import {
  fill,
  find,
  findFocusedHeading,
  getRouteName,
  loggedErrors,
  openRoute,
  press,
  signIn,
  startApp,
  TEST_TIMEOUT_MS,
} from './app';
import {device} from './device';

async function buyAt(shop: string) {
  await openRoute('SearchV2');
  await press(shop);
  await press('Empezar a comprar');
  await press(/^Ve a pagar/);
  await press('Crear tarjeta virtual ahora');
  await fill('Monto de la compra', '590');
  await press('Continuar');
  await press(/\$/, 'radio');
  await press('Continuar');
  await press('Continuar');
}

async function borrow() {
  await openRoute('StartDirectLoan');
  await press('$2,000.00', 'radio');
  await press(/^4 /, 'radio');
  await fill(/CLABE/, '646180155123400101');
  await press('Listo');
  await press(/^Confirmar/);
}

beforeAll(async () => {
  device.deniedPermissions.add('notices');
  await startApp();
  await signIn();
}, TEST_TIMEOUT_MS);

const testOnAndroid = Platform.OS === 'android' ? test : test.skip;

testOnAndroid(
  'closing the prompt for notifications opens the receipt of the new loan',
  async () => {
    for (const buttonName of ['Regresar', 'Saltar']) {
      await borrow();
      await find(/^Permítenos enviarte notificaciones/);
      await press(buttonName);
      await findFocusedHeading('Transacción exitosa');
      expect(getRouteName()).toBe('SuccessDirectLoan');
      await press('Regresar');
      expect(getRouteName()).toBe('Home');
    }
    expect(loggedErrors).toEqual([]);
  },
  TEST_TIMEOUT_MS,
);

testOnAndroid(
  'after a new card, going back does not show the prompt for notifications again',
  async () => {
    for (const [shop, buttonName] of [
      ['Moda Bugambilia', 'Saltar'],
      ['Tenis Correcaminos', 'Siguiente'],
    ] as const) {
      await buyAt(shop);
      await find(/^Permítenos enviarte notificaciones/);
      await press(buttonName);
      await find('Tu tarjeta virtual');
      await press('Regresar');
      expect(getRouteName()).toBe('IntegrationWebview');
    }
    expect(loggedErrors).toEqual([]);
  },
  TEST_TIMEOUT_MS,
);
