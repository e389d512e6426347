import {
  adjust,
  DIGITS_TYPED,
  expectSpoken,
  fill,
  find,
  loggedErrors,
  press,
  startApp,
  TEST_TIMEOUT_MS,
  typePin,
} from './app';
import {device} from './device';

test(
  'a screen reader speaks every step of a sign-up',
  async () => {
    const choose = async (title: string, option: string, field = title) => {
      await press(`${field}: Elegir`);
      await expectSpoken(`→ ${title}`);
      await press(option, 'radio');
    };
    device.grantedPermissions.add('location');
    await startApp();
    await expectSpoken('→ tavu');
    await press('CREAR CUENTA');
    await expectSpoken('→ ¡Te damos la bienvenida a Tavu!');
    await fill('Correo electrónico', 'rosa@correo.example');
    await fill('Número de teléfono', '+52 5598700102');
    await press('CONTINUAR');
    await expectSpoken('→ Código de confirmación');
    await fill('Código', '99999');
    await press('CONTINUAR');
    await expectSpoken('Ese código no es correcto. Revísalo e inténtalo de nuevo.');
    await fill('Código', '12345');
    await press('CONTINUAR');
    await expectSpoken('→ Paso 1 de 4');

    await fill('Nombre(s)', 'Rosa');
    await fill('Apellido paterno', 'Morales');
    await fill('Apellido materno', 'Peña');
    await press(/^Fecha de nacimiento/);
    await expectSpoken('→ Elige tu fecha de nacimiento');
    await adjust('Año', 'decrement');
    await press('Listo');
    await find(new RegExp(`/${new Date().getFullYear() - 19}$`));
    await choose('Género', 'Femenino');
    await choose('Estado de nacimiento', 'Campeche');
    await press('CONTINUAR');
    await expectSpoken('→ Paso 2 de 4');
    await press('CONFIRMAR');
    await expectSpoken('→ Paso 3 de 4');
    await choose('Ocupación', 'Trabajo por mi cuenta', 'Ocupación﹡');
    await fill(/^Ingreso mensual/, '15000');
    await press('CONTINUAR');
    await expectSpoken('→ Ingresa tu dirección');
    await fill(/^Calle, número/, 'jacarandas');
    await press(/Calle Jacarandas/);
    await expectSpoken('→ Ingresa tu dirección');
    await fill(/^Número exterior/, '12');
    await press('Continuar');
    await expectSpoken('→ Crea un NIP de seguridad para desbloquear la app');
    await typePin('7391');
    await expectSpoken(...DIGITS_TYPED, '→ Ingresa tu NIP una vez más para verificarlo y entrar');
    await typePin('7391');
    await expectSpoken(...DIGITS_TYPED, '→ Inicio');
    expect(loggedErrors).toEqual([]);
  },
  TEST_TIMEOUT_MS,
);
