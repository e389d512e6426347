import {pinChanged} from '#/features/onboarding/pin-login/actions';
import {reset} from '#/session/featureActions';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {promptLocation, updateErrorMessage} from './actions';

const coords = {latitude: 19.4326, longitude: -99.1332, altitude: 2240, accuracy: 12};
const getCurrentPosition = jest.fn();

beforeAll(() => {
  global.fetch = jest.fn().mockRejectedValue(new Error('Offline'));
  Object.defineProperty(navigator, 'geolocation', {value: {getCurrentPosition}});
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

beforeEach(() => jest.useFakeTimers());

async function promptForLocation() {
  const store = createStore();
  store.dispatch(updateErrorMessage('Refused before'));
  store.dispatch(promptLocation());
  expect(store.getState().signup.isAwaitingNetworkRequest).toBe(true);
  await wait();
  const {homeScreen, signup} = store.getState();
  expect(signup.isAwaitingNetworkRequest).toBe(false);
  expect(homeScreen.navBackFromLocationScreen).toBe(true);
  return signup;
}

test('the position of the device is stored for the location screen', async () => {
  getCurrentPosition.mockImplementation(succeed => succeed({coords}));
  expect(await promptForLocation()).toMatchObject({...coords, errorMessage: ''});
});

test('if permission is denied, the location screen shows an error', async () => {
  getCurrentPosition.mockImplementation((_, fail) => fail({code: 1, message: 'Denied'}));
  const {errorMessage, latitude} = await promptForLocation();
  expect(errorMessage).toContain('Location services not enabled');
  expect(latitude).toBeNull();
});

test('a location that is found while the session starts is kept', async () => {
  getCurrentPosition.mockImplementation(succeed => succeed({coords}));
  const {dispatch, getState} = createStore();
  dispatch(pinChanged('2580'));
  dispatch(promptLocation());
  dispatch(reset());
  expect(getState().signup.isAwaitingNetworkRequest).toBe(true);
  await wait();
  expect(getState().signup).toMatchObject({...coords, isAwaitingNetworkRequest: false});
});
