import {
  fill,
  findFocusedHeading,
  getRouteName,
  loggedErrors,
  openRoute,
  press,
  signIn,
  startApp,
  TEST_TIMEOUT_MS,
} from './app';

test(
  'the second tap of a double tap does not press a button on the next screen',
  async () => {
    await startApp();
    const tap = (name: string, timestamp: number) =>
      press(name, 'button', {nativeEvent: {pageX: 24, pageY: 32, timestamp}});
    await tap('INICIAR SESIÓN', 1000);
    const opened = getRouteName();
    await tap('Regresar', 1200);
    expect(getRouteName()).toBe(opened);
    await tap('Regresar', 2000);
    expect(getRouteName()).not.toBe(opened);
  },
  TEST_TIMEOUT_MS,
);

test(
  'a touch without coordinates or a timestamp presses a button, even one that confirms a loan',
  async () => {
    await startApp();
    await signIn();
    await openRoute('StartDirectLoan');
    await press('$2,000.00', 'radio');
    await press(/^4 /, 'radio');
    await fill(/CLABE/, '646180155123400101');
    await press('Listo');
    await press(/^Confirmar/);
    await findFocusedHeading('Transacción exitosa');
    expect(loggedErrors).toEqual([]);
  },
  TEST_TIMEOUT_MS,
);
