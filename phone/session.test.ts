import {
  answerAlert,
  complaints,
  completeCard,
  find,
  findTold,
  getUsedServices,
  openRoute,
  press,
  SERVICES,
  signIn,
  startApp,
  typePin,
} from './app';

/** Any value sets a service up: its native code is replaced. */
const SETTINGS = [
  'AWS_IDENTITY_POOL_ID',
  'AWS_PERSONALIZE_TRACKING_ID',
  'BRANCH_KEY',
  'FACEBOOK_APP_ID',
  'GOOGLE_SERVICES_FILE_ANDROID',
  'GOOGLE_SERVICES_FILE_IOS',
  'SIFT_ACCOUNT_ID',
  'SIFT_BEACON_KEY',
  'STRIPE_PUBLISHABLE_KEY',
];

test('with all outside services: a payment that the bank asks about, a restart and a logout', async () => {
  for (const name of SETTINGS) {
    process.env[`EXPO_PUBLIC_${name}`] = 'set';
  }
  await startApp();
  await signIn();

  await openRoute('MakePaymentSingleOption');
  await press('Pagar con tarjeta de débito');
  await press('Agregar tarjeta de débito');
  await completeCard();
  await press('Agregar tarjeta de débito');
  await find('Visa *3155');
  await press(/^Pagar \$/);
  await findTold('¡Gracias por tu pago!');

  await startApp();
  await typePin('1111');
  await find('NIP incorrecto, inténtalo de nuevo');
  await typePin('2580');
  await find('Crédito disponible');

  // The recommendations learn which product is looked at.
  await openRoute('MarketplaceHome');
  await press(/8,990/);

  await openRoute('AccountSettings');
  await press('Cerrar sesión');
  await answerAlert('Cerrar sesión');
  await find('INICIAR SESIÓN');

  expect(complaints).toEqual([]);
  expect(getUsedServices()).toEqual(SERVICES);
});
