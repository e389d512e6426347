import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import * as actions from './actions';

const getCurrentPosition = jest.fn();
const permission = {state: 'granted'};

const coords = {latitude: 19.43, longitude: -99.13, altitude: 2240, accuracy: 12};
const signupParams = {addressType: 1};

beforeAll(() => {
  jest.spyOn(console, 'error').mockImplementation();
  Object.defineProperty(navigator, 'geolocation', {value: {getCurrentPosition}});
  Object.defineProperty(navigator, 'permissions', {value: {query: async () => permission}});
});

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  getCurrentPosition.mockReset();
});

async function submit(store: ReturnType<typeof createStore>, screen: string) {
  appNavigator.open(screen);
  store.dispatch(actions.submitSignupStep());
  await wait();
  expect(store.getState().onboarding.isAwaitingNetworkRequest).toBe(false);
}

test.each([
  ['V4', 'granted', true, 'SignupPinEntry', signupParams],
  ['V4', 'granted', false, 'GeolocationPrompt', undefined],
  // The phone would show its permission dialog now, so `GeolocationPrompt` explains the reason first.
  ['V4', 'prompt', null, 'GeolocationPrompt', undefined],
  ['V5', 'prompt', null, 'SignupPinEntry', signupParams],
])(
  'after the address (sign-up %s, location permission "%s", location found: %s), the app opens %s',
  async (flow, state, isLocated, screen, params) => {
    const store = createStore();
    permission.state = state;
    store.dispatch(actions.updateFlowType(flow));
    getCurrentPosition.mockImplementation((succeed, fail) =>
      isLocated ? succeed({coords}) : fail({code: 1, message: 'Denied'}),
    );
    await submit(store, 'AddressCompletion');
    expect(appNavigator).toMatchObject({opened: [screen], params});
    expect(store.getState().signup.latitude).toBe(isLocated ? coords.latitude : null);
    expect(getCurrentPosition).toHaveBeenCalledTimes(isLocated === null ? 0 : 1);
  },
);

test('going back while the location is being read cancels the step and enables the buttons', async () => {
  const store = createStore();
  permission.state = 'granted';
  getCurrentPosition.mockImplementation(succeed => setTimeout(() => succeed({coords}), 50));
  appNavigator.open('AddressCompletion');
  store.dispatch(actions.submitSignupStep());
  await wait(10);
  expect(store.getState().onboarding.isAwaitingNetworkRequest).toBe(true);
  appNavigator.goTo('AddressEntry');
  expect(store.getState().onboarding.isAwaitingNetworkRequest).toBe(false);
  await wait();
  expect(appNavigator.opened).toEqual([]);
});

test.each([
  ['0123', false],
  ['6543', false],
  ['8987', false],
  // A double tap on the previous screen's button submits an empty PIN.
  ['', false],
  ['1111', true],
  ['2468', true],
])('the PIN "%s" can be chosen: %s', async (pin, isGood) => {
  const store = createStore();
  store.dispatch(actions.updatedFirstPin(pin));
  await submit(store, 'SignupPinEntry');
  const {onboarding, signup} = store.getState();
  expect(appNavigator).toMatchObject(
    isGood ? {opened: ['SignupPinConfirmation'], params: signupParams} : {opened: []},
  );
  expect(signup.firstPin).toBe(isGood ? pin : '');
  expect(Boolean(onboarding.errorMessages.SignupPinEntry)).toBe(!isGood && pin !== '');
});

test.each([
  [{body: {sex: 'Mujer'}}, 'OccupationEntryWithIncome', signupParams, null],
  [{status: 409, body: {message: 'Esa CURP ya existe'}}, 'WrongCurpInterstitial', undefined, null],
  [
    {status: 400, body: {message: 'Esa CURP no existe'}},
    undefined,
    undefined,
    'Esa CURP no existe',
  ],
])('the response %j to a CURP opens %s', async (response, screen, params, reason) => {
  backEnd.responses['v3/curp/validate'] = response;
  const store = createStore();
  await submit(store, 'DocumentEntry');
  expect(appNavigator).toMatchObject({opened: screen ? [screen] : [], params});
  expect(store.getState().onboarding.errorMessages.DocumentEntry ?? null).toBe(reason);
});

test('a corrected CURP is kept until the details change', async () => {
  const {dispatch, getState} = createStore();
  const submitDetails = async (yearOfBirth: number) => {
    appNavigator.open('CurpDetailsEntry');
    dispatch(actions.updateCurpDetailsPayload({yearOfBirth}));
    dispatch(actions.getGenerateCurp({yearOfBirth}));
    await wait();
    expect(appNavigator.opened).toEqual(['DocumentEntry']);
    return getState().signup.curp;
  };
  backEnd.responses['curp/generate'] = {body: {generatedCurp: 'MOPA800305MJCRXN09'}};
  expect(await submitDetails(1980)).toBe('MOPA800305MJCRXN09');
  dispatch(actions.updateCurp('MOPA800305MJCRXN17'));
  expect(await submitDetails(1980)).toBe('MOPA800305MJCRXN17');
  backEnd.responses['curp/generate'] = {status: 503};
  expect(await submitDetails(1990)).toBe('');
  expect(getState().mobileVerification.curp).toBe('');

  dispatch(actions.updateCurp('MO'));
  backEnd.responses['curp/generate'] = {body: {generatedCurp: 'MOPA900305MJCRXN03'}};
  expect(await submitDetails(1990)).toBe('MOPA900305MJCRXN03');
});

test('if no CURP can be generated, the user can type it, and the names are kept', async () => {
  const {dispatch, getState} = createStore();
  const message = 'Con estos datos no hay una CURP';
  backEnd.responses['curp/generate'] = {status: 400, body: {message}};
  appNavigator.open('CurpDetailsEntry');
  const names = {paternalLastName: 'Luna', maternalLastName: 'Peña'};
  dispatch(actions.getGenerateCurp({name: 'Ana', ...names}));
  await wait();
  expect(appNavigator.opened).toEqual(['DocumentEntry']);
  expect(getState().onboarding.errorMessages.DocumentEntry).toBe(message);
  expect(getState().signup).toMatchObject({firstName: 'Ana', ...names, curp: ''});
});
