import {pinChanged} from '#/features/onboarding/pin-login/actions';
import {reset} from '#/session/featureActions';
import {createStore} from '#/testing/store';
import {promptLocation, updateErrorMessage} from './actions';

const coords = {latitude: 19.4326, longitude: -99.1332, altitude: 2240, accuracy: 12};
const getCurrentPosition = jest.fn();

beforeAll(() => {
  global.fetch = jest.fn().mockRejectedValue(new Error('Offline'));
  Object.defineProperty(navigator, 'geolocation', {value: {getCurrentPosition}});
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

async function askForLocation() {
  const store = createStore();
  store.dispatch(updateErrorMessage('Refused before'));
  store.dispatch(promptLocation());
  expect(store.getState().signup.isAwaitingNetworkRequest).toBe(true);
  await new Promise(resolve => setTimeout(resolve));
  const {homeScreen, signup} = store.getState();
  expect(signup.isAwaitingNetworkRequest).toBe(false);
  expect(homeScreen.navBackFromLocationScreen).toBe(true);
  return signup;
}

test('the location screen gets the position of the device', async () => {
  getCurrentPosition.mockImplementation(succeed => succeed({coords}));
  expect(await askForLocation()).toMatchObject({...coords, errorMessage: ''});
});

test('a refused permission is told on the location screen', async () => {
  getCurrentPosition.mockImplementation((_, fail) => fail({code: 1, message: 'Denied'}));
  const {errorMessage, latitude} = await askForLocation();
  expect(errorMessage).toContain('Location services not enabled');
  expect(latitude).toBeNull();
});

test('a location given while the session starts is not cleared with the rest', async () => {
  getCurrentPosition.mockImplementation(succeed => succeed({coords}));
  const {dispatch, getState} = createStore();
  dispatch(pinChanged('2580'));
  dispatch(promptLocation());
  dispatch(reset());
  expect(getState().signup.isAwaitingNetworkRequest).toBe(true);
  await new Promise(resolve => setTimeout(resolve));
  expect(getState().signup).toMatchObject({...coords, isAwaitingNetworkRequest: false});
});
