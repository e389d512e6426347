import {Platform} from 'react-native';
import {
  completeCard,
  DIGITS_TYPED,
  expectSpoken,
  fill,
  getLibrary,
  loggedErrors,
  press,
  startApp,
  TEST_TIMEOUT_MS,
  TIMEOUT,
  typePin,
} from './app';

test(
  'a screen reader speaks every step of a payment',
  async () => {
    process.env.EXPO_PUBLIC_STRIPE_PUBLISHABLE_KEY = 'set';
    await startApp();
    await expectSpoken('→ tavu');
    await press('INICIAR SESIÓN');
    await expectSpoken('→ ¡Qué gusto verte de nuevo!');
    await fill('Ingresa tu número de teléfono', '+52 5512345678');
    await press('Continuar');
    await expectSpoken('→ Código de confirmación');
    await fill('Código', '12345');
    await press('CONTINUAR');
    await expectSpoken('→ Ingresa tu NIP para entrar a Tavu');
    for (const _attempt of ['first', 'second']) {
      await typePin('1111');
      await expectSpoken(...DIGITS_TYPED, 'Ese no es tu NIP. Inténtalo de nuevo.');
    }
    await typePin('2580');
    await expectSpoken(...DIGITS_TYPED, '→ Inicio');

    const tab = Platform.OS === 'ios' ? 'button' : 'tab';
    await press(/^Tienda/, tab);
    await expectSpoken('→ Tienda');
    const banner = {name: 'Ofertas de la quincena'};
    await getLibrary().screen.findByRole('button', banner, TIMEOUT);
    await press(/^Pagos/, tab);
    await expectSpoken('→ Pagos');
    await press(/^Pagar/);
    await expectSpoken('→ Completar pago');
    await press(/^Copiar: CLABE interbancaria/);
    await expectSpoken('¡Copiado!');
    await press('Pagar con tarjeta de débito');
    await expectSpoken('→ Tarjeta de débito');
    await press('Agregar tarjeta de débito');
    await expectSpoken('→ Agrega una tarjeta de débito');
    await completeCard('378282246310005');
    await press('Agregar tarjeta de débito');
    await expectSpoken('No pudimos agregar tu tarjeta. Revisa sus datos o usa otra.');
    await completeCard('4000002500003155');
    await press('Agregar tarjeta de débito');
    await expectSpoken('→ Completar pago');
    await press(/Visa \*3155/, 'radio');
    await press(/^Pagar \$/);
    await expectSpoken(
      'Cargando',
      '→ ¡Gracias por tu pago!\nSe reflejará en tu app\nen las próximas 24 horas.',
    );
    expect(loggedErrors).toEqual([]);
  },
  TEST_TIMEOUT_MS,
);
