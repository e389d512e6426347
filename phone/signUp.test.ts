import {Platform} from 'react-native';
import {
  fill,
  find,
  loggedErrors,
  openRoute,
  press,
  startApp,
  TEST_TIMEOUT_MS,
  typePin,
} from './app';
import {device, returnToApp, tellLocation} from './device';

async function choose(list: RegExp, option: string) {
  await press(list);
  await press(option, 'radio');
}

async function tellWhoAndWhere() {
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
  'somebody signs up who first refuses the location, then leaves it turned off',
  async () => {
    device.refuses.add('location');
    device.isLocationOn = false;
    await startApp();
    await tellWhoAndWhere();
    await press('Siguiente');
    await press('Abrir configuración');
    device.allowed.add('location');
    returnToApp();

    // The settings are right now, so they aren't offered again.
    await press('Reintentar');
    await find(/^No encontramos tu ubicación/);
    device.isLocationOn = true;
    tellLocation();
    await typePin('7391');
    await find(/^Ingresa tu NIP una vez más/);
    await typePin('7391');
    await find('Crédito disponible');

    // A loan's record of the device does without it.
    device.isLocationOn = false;
    await openRoute('StartDirectLoan');

    const questions = device.asked.filter(asked => asked.includes('location'));
    const timesAskedToTurnOn = Platform.OS === 'android' ? 2 : 0;
    expect(questions).toEqual(['location', ...Array(timesAskedToTurnOn).fill('turn location on')]);
    expect(loggedErrors).toEqual([]);
  },
  TEST_TIMEOUT_MS,
);
