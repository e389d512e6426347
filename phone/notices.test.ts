import {Platform} from 'react-native';
import {
  complaints,
  fill,
  find,
  getRouteName,
  LONGEST_RUN_MS,
  openRoute,
  press,
  signIn,
  startApp,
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
  await press(/^Confirmar por/);
}

const testOnAndroid = Platform.OS === 'android' ? test : test.skip;

testOnAndroid(
  'the question for notices comes before a new card, and never on the way back',
  async () => {
    device.refuses.add('notices');
    await startApp();
    await signIn();
    for (const [shop, answer] of [
      ['Moda Bugambilia', 'Saltar'],
      ['Tenis Correcaminos', 'Siguiente'],
    ] as const) {
      await buyAt(shop);
      await find(/^Permítenos enviarte notificaciones/);
      await press(answer);
      await find('Tu tarjeta virtual');
      await press('Regresar');
      expect(getRouteName()).toBe('IntegrationWebview');
    }
    expect(complaints).toEqual([]);
  },
  LONGEST_RUN_MS,
);
