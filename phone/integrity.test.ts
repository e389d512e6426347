import {Platform} from 'react-native';
import {makeCurp} from '../sandbox/curp';
import {fill, find, loggedErrors, openRoute, press, startApp, TEST_TIMEOUT_MS} from './app';
import {device} from './device';

const CURP = makeCurp({
  name: 'Lucía',
  paternalLastName: 'Morales',
  maternalLastName: 'Peña',
  gender: 'F',
  yearOfBirth: 1990,
  monthOfBirth: 5,
  dayOfBirth: 20,
  stateOfBirth: 'Campeche',
});
const TOKEN = expect.stringMatching(/^token for [\da-f]{64}$/);
const REJECTION = 'No pudimos confirmar que tu teléfono es seguro. Intenta con otro.';

/** Starts to sign up with this phone number, and opens the screen that checks the CURP. */
async function openCurp(phone: string) {
  await startApp();
  await press('CREAR CUENTA');
  await fill('Correo electrónico', `cliente${phone}@correo.example`);
  await fill('Número de teléfono', `+52 ${phone}`);
  await press('CONTINUAR');
  await fill('Código', '12345');
  await press('CONTINUAR');
  await find('Solo es para calcular tu CURP.');
  await openRoute('DocumentEntry');
  await fill('CURP', CURP ?? '');
  jest.mocked(fetch).mockClear();
}

/**
 * Returns what the app has sent to the back end: the results of the integrity check, and whether it has sent
 * the CURP.
 */
function readRequests() {
  const requests = jest.mocked(fetch).mock.calls.map(([address, options]) => ({
    address: String(address),
    body: options?.body && JSON.parse(String(options.body)),
  }));
  const bodiesOf = (path: string) =>
    requests.filter(({address}) => address.includes(path)).map(({body}) => body);
  return {
    results: bodiesOf('device-integrity/verify'),
    isCurpSent: bodiesOf('curp/validate').length > 0,
  };
}

afterEach(() => {
  device.integrityCheck = 'READY';
  expect(loggedErrors).toEqual([]);
});

const testOnAndroid = Platform.OS === 'android' ? test : test.skip;

testOnAndroid.each([
  ['READY', {token: TOKEN}],
  ['BUSY', {token: TOKEN}],
  ['EXPIRED', {token: TOKEN}],
  ['MISSING', {tokenError: 'ERR_APP_INTEGRITY_PLAY_STORE_NOT_FOUND'}],
] as const)(
  'if the state of Google’s integrity check is %s, the back end gets its result, and the sign-up continues',
  async (state, result) => {
    process.env.EXPO_PUBLIC_GOOGLE_CLOUD_PROJECT_NUMBER = '123456789012';
    device.integrityCheck = state;
    await openCurp('5598700301');
    // Set the state again, because the app has already prepared the check, which can reset it.
    device.integrityCheck = state;
    await press('CONFIRMAR');
    await find('¡Ya casi! ¿Cuál es tu ocupación y tu ingreso mensual después de impuestos?');
    expect(readRequests()).toEqual({
      results: [{challenge: expect.any(String), ...result}],
      isCurpSent: true,
    });
  },
  TEST_TIMEOUT_MS,
);

testOnAndroid(
  'a phone that fails the integrity check sends no CURP, and a retry starts a new check',
  async () => {
    process.env.EXPO_PUBLIC_GOOGLE_CLOUD_PROJECT_NUMBER = '123456789012';
    await openCurp('5598700323');
    await press('CONFIRMAR');
    await find(REJECTION);
    device.isOnline = false;
    await press('CONFIRMAR');
    await find(/conexión/);
    device.isOnline = true;
    await press('CONFIRMAR');
    await find(REJECTION);

    const {results, isCurpSent} = readRequests();
    expect(new Set(results.map(({token}) => token)).size).toBe(2);
    expect(isCurpSent).toBe(false);
  },
  TEST_TIMEOUT_MS,
);

testOnAndroid(
  'a back end without the integrity check lets the sign-up continue',
  async () => {
    process.env.EXPO_PUBLIC_GOOGLE_CLOUD_PROJECT_NUMBER = '123456789012';
    await openCurp('5598700305');
    await fetch(`${process.env.EXPO_PUBLIC_SANDBOX_ADDRESS}sandbox/refusals`, {
      method: 'POST',
      headers: {'Content-Type': 'application/json'},
      body: JSON.stringify({
        phone: '+525598700305',
        path: 'device-integrity/challenge',
        status: 404,
      }),
    });
    await press('CONFIRMAR');
    await find('¡Ya casi! ¿Cuál es tu ocupación y tu ingreso mensual después de impuestos?');
    expect(readRequests().isCurpSent).toBe(true);
  },
  TEST_TIMEOUT_MS,
);

test(
  'an iPhone, or a phone without the setting, signs up without an integrity check',
  async () => {
    process.env.EXPO_PUBLIC_GOOGLE_CLOUD_PROJECT_NUMBER =
      Platform.OS === 'android' ? '' : '123456789012';
    await openCurp('5598700323');
    await press('CONFIRMAR');
    await find('¡Ya casi! ¿Cuál es tu ocupación y tu ingreso mensual después de impuestos?');
    expect(readRequests()).toEqual({results: [], isCurpSent: true});
  },
  TEST_TIMEOUT_MS,
);
