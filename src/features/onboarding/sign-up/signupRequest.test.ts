import {setAddress} from '#/features/addresses/actions';
import {analytics} from '#/platform/analytics';
import {gotGeolocation} from '#/session/featureActions';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import * as actions from './actions';

beforeAll(() => jest.spyOn(console, 'error').mockImplementation());

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  appNavigator.open('SignupPinConfirmation');
});

/** A store that contains the input of all sign-up screens. */
function createApplicant() {
  const store = createStore();
  const {dispatch} = store;
  dispatch(actions.updateFirstName('Ana Lucía'));
  dispatch(actions.updatePaternalLastName('Morales'));
  dispatch(actions.updateMaternalLastName('Peña'));
  dispatch(actions.updateEmailAddress('ana@correo.example'));
  dispatch(actions.updateCurp('MOPA900305MJCRXN03'));
  dispatch(actions.updateOccupation('STUDENT'));
  dispatch(actions.updateIncome(15000));
  dispatch(actions.updateInstalledApps('com.a, com.b'));
  dispatch(actions.updatedFirstPin('7391'));
  const coords = {latitude: 19.43, longitude: -99.13, altitude: null, accuracy: 12};
  dispatch(gotGeolocation({coords}));
  dispatch(
    setAddress({
      street: 'Calle Jacarandas',
      buildingNumber: '12',
      colony: 'Roma Norte',
      delegation: 'Cuauhtémoc',
      city: 'Ciudad de México',
      state: '',
      postalCode: '06700',
      placeId: 'a place',
    }),
  );
  return store;
}

test('a double tap sends one sign-up request with all details, and the response signs the user in', async () => {
  const logEvent = jest.spyOn(analytics, 'logEvent');
  backEnd.responses['v4/signup'] = {body: {authAction: 'API', token: 'a token', userUuid: 'ana'}};
  backEnd.responses['commerce/store/auth/tavu/token'] = {body: {access_token: 'a shop token'}};
  const {dispatch, getState} = createApplicant();
  dispatch(actions.startSignupRequest());
  dispatch(actions.startSignupRequest());
  expect(getState().onboarding.isAwaitingNetworkRequest).toBe(true);
  await wait();

  const requests = backEnd.requests.filter(({path}) => path === 'v4/signup');
  expect(requests.map(({body}) => body)).toEqual([
    {
      androidInstallReferrer: null,
      firstName: 'Ana Lucía',
      maternalLastName: 'Peña',
      paternalLastName: 'Morales',
      pin: '7391',
      email: 'ana@correo.example',
      occupation: 'STUDENT',
      income: {amountE5: 1_500_000_000, currencyCode: 'MXN'},
      birthCountryIso: '',
      deviceState: {
        apps: 'com.a, com.b',
        location: {latitude: 19.43, longitude: -99.13, altitude: null},
        carrier: null,
      },
      address: {
        addressMX: {
          buildingNumber: '12',
          street: 'Calle Jacarandas',
          colony: 'Roma Norte',
          city: 'Ciudad de México',
          state: null,
          postalCode: '06700',
          delegation: null,
        },
        placeId: 'a place',
        countryIso2: 'MX',
      },
      curp: 'MOPA900305MJCRXN03',
    },
  ]);
  expect(logEvent.mock.calls.filter(([name]) => name === 'sign_up')).toHaveLength(1);
  expect(getState().auth).toMatchObject({accessToken: 'a token', authAction: 'API'});
  expect(getState().signup).toMatchObject({firstPin: '', latitude: null});
  // New users can use the marketplace at once.
  expect(getState().marketplace.accessToken).toBe('a shop token');
  expect(getState().onboarding.isAwaitingNetworkRequest).toBe(false);
});

test('the sign-up request contains null instead of a missing income or location', async () => {
  const {dispatch} = createApplicant();
  dispatch(actions.updateIncome(0));
  dispatch(gotGeolocation({coords: {latitude: 0, longitude: -99.13, altitude: 1, accuracy: 1}}));
  dispatch(actions.startSignupRequest());
  await wait();
  expect(backEnd.requests[0]?.body).toMatchObject({income: null, deviceState: {location: null}});
});

test.each([
  [{status: 400, body: {message: 'Ni el PIN ni la CURP'}}, 'SignupPinEntry', /Ni el PIN/],
  [{status: 400, body: {message: 'Ese NIP no sirve'}}, 'SignupPinEntry', /Ese NIP/],
  [{status: 400, body: {message: 'Esa CURP no existe'}}, 'DocumentEntry', /Esa CURP/],
  [{status: 400, body: {message: 'El pin no sirve'}}, 'SignupErrorScreen', /El pin/],
  [{status: 500}, 'SignupErrorScreen', /server encountered an error/],
  [{body: {authAction: 'LOGIN', token: 'a token', userUuid: 'ana'}}, 'SignupErrorScreen', /wrong/],
])('the response %j to the sign-up request opens %s', async (response, screen, reason) => {
  backEnd.responses['v4/signup'] = response;
  const {dispatch, getState} = createApplicant();
  dispatch(actions.startSignupRequest());
  await wait();

  const {auth, onboarding, signup} = getState();
  expect(appNavigator.opened).toEqual([screen]);
  expect(onboarding.errorMessages[screen]).toMatch(reason);
  expect(signup.firstPin).toBe(screen === 'SignupPinEntry' ? '' : '7391');
  expect(signup.requestError?.getMessage()).toMatch(reason);
  expect(auth.accessToken).toBeNull();
  expect(onboarding.isAwaitingNetworkRequest).toBe(false);
});

test('if the back end blocks the sign-up, a screen shows the reason', async () => {
  const body = {signupBlocked: true, message: 'Debes ser mayor de edad'};
  backEnd.responses['v4/signup'] = {status: 403, body};
  const {dispatch, getState} = createApplicant();
  dispatch(actions.startSignupRequest());
  await wait();
  expect(appNavigator.opened).toEqual(['SignupBlocked']);
  expect(getState().signup.signupBlockedMessage).toBe(body.message);
});
