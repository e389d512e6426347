import {navigationRef} from '#/core/navigation';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import * as actions from './actions';

const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation(() => {});
const getCurrentRoute = jest.spyOn(navigationRef, 'getCurrentRoute');
const addListener = jest.spyOn(navigationRef, 'addListener');
const getCurrentPosition = jest.fn();
const permission = {state: 'granted'};

const coords = {latitude: 19.43, longitude: -99.13, altitude: 2240, accuracy: 12};
const signupParams = {addressType: 1};

beforeAll(() => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(console, 'error').mockImplementation();
  Object.defineProperty(navigator, 'geolocation', {value: {getCurrentPosition}});
  Object.defineProperty(navigator, 'permissions', {value: {query: async () => permission}});
});

beforeEach(() => {
  backEnd.open();
  navigate.mockClear();
  getCurrentPosition.mockReset();
});

const standOn = (name: string) => getCurrentRoute.mockReturnValue({key: name, name});
const openedRoutes = () => navigate.mock.calls.map(call => (call as unknown[]).slice(0, 2));
const allAnswersHandled = () => new Promise(resolve => setTimeout(resolve));

async function submit(store: ReturnType<typeof createStore>, screen: string) {
  standOn(screen);
  store.dispatch(actions.submitSignupStep());
  await allAnswersHandled();
  expect(store.getState().onboarding.isAwaitingNetworkRequest).toBe(false);
}

const explained = [['GeolocationPrompt', undefined]];

test.each([
  ['V4', 'granted', true, [['SignupPinEntry', signupParams]]],
  ['V4', 'granted', false, explained],
  // The phone would ask now: why it does is said first.
  ['V4', 'prompt', null, explained],
  ['V5', 'prompt', null, [['SignupPinEntry', signupParams]]],
])('after the address in %s, %s, with a position %s', async (flow, state, isLocated, opened) => {
  const store = createStore();
  permission.state = state;
  store.dispatch(actions.updateFlowType(flow));
  getCurrentPosition.mockImplementation((succeed, fail) =>
    isLocated ? succeed({coords}) : fail({code: 1, message: 'Denied'}),
  );
  await submit(store, 'AddressCompletion');
  expect(openedRoutes()).toEqual(opened);
  expect(store.getState().signup.latitude).toBe(isLocated ? coords.latitude : null);
  expect(getCurrentPosition).toHaveBeenCalledTimes(isLocated === null ? 0 : 1);
});

test('going back while the location is being read cancels that, and the buttons work', async () => {
  const store = createStore();
  permission.state = 'granted';
  getCurrentPosition.mockImplementation(succeed => setTimeout(() => succeed({coords}), 50));
  standOn('AddressCompletion');
  store.dispatch(actions.submitSignupStep());
  await allAnswersHandled();
  expect(store.getState().onboarding.isAwaitingNetworkRequest).toBe(true);
  standOn('AddressEntry');
  addListener.mock.calls.forEach(([, moved]) => {
    moved({} as never);
  });
  expect(store.getState().onboarding.isAwaitingNetworkRequest).toBe(false);
  await new Promise(resolve => setTimeout(resolve, 70));
  expect(openedRoutes()).toEqual([]);
});

test.each([
  ['0123', false],
  ['6543', false],
  ['8987', false],
  // The second press on the previous screen's button.
  ['', false],
  ['1111', true],
  ['2468', true],
])('the PIN "%s" can be chosen: %s', async (pin, isGood) => {
  const store = createStore();
  store.dispatch(actions.updatedFirstPin(pin));
  await submit(store, 'SignupPinEntry');
  const {onboarding, signup} = store.getState();
  expect(openedRoutes()).toEqual(isGood ? [['SignupPinConfirmation', signupParams]] : []);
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
])('the answer %j to a CURP leads to %s', async (answer, screen, params, reason) => {
  backEnd.answers['v3/curp/validate'] = answer;
  const store = createStore();
  await submit(store, 'DocumentEntry');
  expect(openedRoutes()).toEqual(screen ? [[screen, params]] : []);
  expect(store.getState().onboarding.errorMessages.DocumentEntry ?? null).toBe(reason);
});

test('a CURP that can’t be made can be typed, and the names are kept', async () => {
  const {dispatch, getState} = createStore();
  const message = 'Con estos datos no hay una CURP';
  backEnd.answers['curp/generate'] = {status: 400, body: {message}};
  standOn('CurpDetailsEntry');
  dispatch(actions.getGenerateCurp({name: 'Ana', paternalLastName: 'Luna'}));
  await allAnswersHandled();
  expect(openedRoutes()).toEqual([['DocumentEntry', undefined]]);
  expect(getState().onboarding.errorMessages.DocumentEntry).toBe(message);
  expect(getState().signup).toMatchObject({firstName: 'Ana', paternalLastName: 'Luna', curp: ''});
});
