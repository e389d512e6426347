import {Platform} from 'react-native';
import {
  adjust,
  fill,
  find,
  loggedErrors,
  openRoute,
  press,
  startApp,
  TEST_TIMEOUT_MS,
  typePin,
} from './app';
import {device} from './device';

const isAndroid = Platform.OS === 'android';

async function choose(list: RegExp, option: string) {
  await press(list);
  await press(option, 'radio');
}

async function enterDetails() {
  await press('CREAR CUENTA');
  await fill('Correo electrónico', 'lucia@correo.example');
  await fill('Número de teléfono', '+52 5598700101');
  await press('CONTINUAR');
  await fill('Código', '12345');
  await press('CONTINUAR');
  await fill('Nombre(s)', 'Lucía');
  await fill('Apellido paterno', 'Morales');
  await fill('Apellido materno', 'Peña');
  await press(/^Fecha de nacimiento/);
  await adjust('Año', 'decrement');
  await press('Listo');
  await choose(/^Género/, 'Femenino');
  await choose(/^Estado de nacimiento/, 'Campeche');
  await press('CONTINUAR');
  await press('CONFIRMAR');
  await choose(/^Ocupación/, 'Trabajo por mi cuenta');
  await fill(/^Ingreso mensual/, '15000');
  await press('CONTINUAR');
  await fill(/^Calle, número/, 'jacarandas');
  await press(/Calle Jacarandas/);
  await fill(/^Número exterior/, '12');
  await press('Continuar');
}

test(
  'a user can sign up after denying the location, and with the location turned off at first',
  async () => {
    device.deniedPermissions.add('location');
    device.isLocationOn = false;
    await startApp();
    await enterDetails();
    await press('Siguiente');
    if (!isAndroid) {
      // An iPhone only prompts the user while its location is on, and the app's settings don't show why.
      await find(/^No encontramos tu ubicación/);
      device.isLocationOn = true;
      await press('Siguiente');
    }
    await find(/Por favor activa los permisos de localización/);
    device.grantedPermissions.add('location');
    await press('Siguiente');
    if (isAndroid) {
      await find(/^No encontramos tu ubicación/);
      device.isLocationOn = true;
      await press('Siguiente');
    }
    await typePin('7391');
    await find(/^Ingresa tu NIP una vez más/);
    await typePin('7391');
    await find('Crédito disponible');

    // A loan doesn't require the location, so the app doesn't show the dialog that turns the location on.
    device.isLocationOn = false;
    await openRoute('StartDirectLoan');

    const dialogs = device.shownDialogs.filter(shownDialogs => shownDialogs.includes('location'));
    expect(dialogs).toEqual(isAndroid ? ['location', 'turn location on'] : ['location']);
    expect(loggedErrors).toEqual([]);
  },
  TEST_TIMEOUT_MS,
);
