import {
  fill,
  findFocusedHeading,
  loggedErrors,
  openRoute,
  press,
  signIn,
  startApp,
  TEST_TIMEOUT_MS,
} from './app';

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
