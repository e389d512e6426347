import {
  completeCard,
  find,
  findAlert,
  findFocusedHeading,
  getRouteName,
  loggedErrors,
  openRoute,
  press,
  pressAlertButton,
  signIn,
  startApp,
  TEST_TIMEOUT_MS,
} from './app';
import {device} from './device';

test(
  'closing the page of the bank charges nothing, and paying again opens it again',
  async () => {
    process.env.EXPO_PUBLIC_STRIPE_PUBLISHABLE_KEY = 'set';
    await startApp();
    await signIn();
    await openRoute('MakePaymentSingleOption');
    await press('Pagar con tarjeta de débito');
    await press('Agregar tarjeta de débito');
    await completeCard('4000002500003155');
    await press('Agregar tarjeta de débito');
    await press(/Visa \*3155/, 'radio');

    device.closesBankPage = true;
    await press(/^Pagar \$/);
    await findAlert('Aún no sabemos si se hizo');
    expect(getRouteName()).toBe('MakePaymentSingleOption');

    device.closesBankPage = false;
    await pressAlertButton('Cerrar');
    await press(/^Pagar \$/);
    await findFocusedHeading('¡Gracias por tu pago!');

    // A second payment with the same amount and the same card counts as a retry, so the user isn't charged
    // twice.
    await openRoute('MakePaymentSingleOption');
    await press('Pagar con tarjeta de débito');
    await press(/Visa \*3155/, 'radio');
    await press(/^Pagar \$/);
    await find(/^No te cobramos otra vez/);
    expect(loggedErrors).toEqual([]);
  },
  TEST_TIMEOUT_MS,
);
