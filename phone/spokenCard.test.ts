import {Platform} from 'react-native';
import {
  expectSpoken,
  findFocusedHeading,
  loggedErrors,
  press,
  signIn,
  startApp,
  TEST_TIMEOUT_MS,
} from './app';
import {device} from './device';

test(
  'a screen reader speaks every step from the contract of the card to its copied number',
  async () => {
    await startApp();
    await signIn();
    await findFocusedHeading('Inicio');
    device.spoken = [];
    await press(/^Tarjeta/, Platform.OS === 'ios' ? 'button' : 'tab');
    await expectSpoken('→ Tarjeta Tavu VIP');
    await press('Obtener mi tarjeta');
    await expectSpoken('→ Contrato');
    // Android's screen reader can't read the pages of the contract, so the app offers to open them in another
    // app.
    if (Platform.OS === 'android') {
      await press('Abrir en otra app');
      expect(device.openedUrls).toEqual([expect.stringMatching(/^content:.*\.pdf$/)]);
    }
    await press('Aceptar contrato');
    await expectSpoken('→ Tarjeta Tavu VIP');

    await press(/^Número de tarjeta/);
    await expectSpoken(expect.stringMatching(/^5 2 0 0( \d){12}$/));
    await press('Copiar: Número de tarjeta');
    await expectSpoken('¡Copiado!');
    expect(device.clipboard).toMatch(/^5200\d{12}$/);
    expect(loggedErrors).toEqual([]);
  },
  TEST_TIMEOUT_MS,
);
