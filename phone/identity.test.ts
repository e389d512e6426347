import {answerAlert, complaints, fill, find, LONGEST_RUN_MS, press, startApp, typePin} from './app';

test(
  'with the sandbox, an identity is proved from the notice on home',
  async () => {
    await startApp();
    await press('INICIAR SESIÓN');
    await fill('Ingresa tu número de teléfono', '+52 5512341019');
    await press('Continuar');
    await fill('Código', '12345');
    await press('CONTINUAR');
    await typePin('2580');

    await press('Verificar');
    await press('Aceptar y continuar');
    await answerAlert('Continuar');
    await find('¡Gracias!');
    expect(complaints).toEqual([]);
  },
  LONGEST_RUN_MS,
);
