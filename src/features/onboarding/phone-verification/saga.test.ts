import {navigationRef} from '#/core/navigation';
import {createVerificationCode} from '#/features/onboarding/phone-verification/actions';
import {setCredentials} from '#/session/auth/actions';
import {isSigningIn} from '#/session/signed-out/actions';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {
  updateCurpDetailsPayload,
  updateEmailAddress,
  updateInstalledApps,
} from '../sign-up/actions';
import {
  submitVerificationCode,
  updatePhoneNumber,
  updatePinRecoveryStart,
  updateVerificationCode,
} from './actions';

beforeAll(() => jest.spyOn(console, 'error').mockImplementation());

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  backEnd.responses['recovery/start'] = {body: {recoveryFlowInfo: {type: 'EMAIL'}}};
  appNavigator.open('MobileVerificationEntry');
});

function respondWith(status: number, body: unknown = {}, contentType?: string) {
  const response = {status, body, contentType};
  backEnd.responses['code/send'] = response;
  backEnd.responses['code/confirm'] = response;
}

/** A store that contains a typed phone number and a typed code. */
function createStoreWithCode() {
  const store = createStore();
  store.dispatch(updatePhoneNumber('+52 5512345678'));
  store.dispatch(updateVerificationCode(' 12345 '));
  return store;
}

const sentBody = () => backEnd.requests[0]?.body;

test.each([
  {authAction: 'LOGIN', signingIn: true, opens: ['PinLogin'], unlocks: true},
  {authAction: 'LOGIN', signingIn: false, opens: ['WrongFlowInterstitial']},
  {authAction: 'LOGIN', signingIn: true, isPinRecovery: true, opens: ['AccountRecoveryEmailPin']},
  {authAction: 'SIGNUP', signingIn: true, opens: ['WrongFlowInterstitial']},
  {authAction: 'SIGNUP', signingIn: false, opens: ['CurpDetailsEntry']},
  {authAction: 'RESET_PIN', signingIn: true, opens: [], code: '12345', error: /went wrong/},
])(
  'a correct code opens $opens ($authAction, signing in: $signingIn)',
  async ({
    authAction,
    signingIn,
    isPinRecovery = false,
    opens,
    unlocks = false,
    code = '',
    error = /^$/,
  }) => {
    const store = createStoreWithCode();
    store.dispatch(isSigningIn(signingIn));
    store.dispatch(updatePinRecoveryStart(isPinRecovery));
    // The app must parse the response even if its content type is wrong.
    respondWith(200, {authAction, token: 'a token'}, 'text/plain');

    store.dispatch(submitVerificationCode());
    expect(store.getState().onboarding.isAwaitingNetworkRequest).toBe(true);
    await wait();

    const {auth, mobileVerification, onboarding} = store.getState();
    expect(sentBody()).toEqual({
      phoneNumber: {number: '+525512345678', countryIso2: 'MX'},
      code: '12345',
    });
    expect(auth).toMatchObject({accessToken: 'a token', authAction, mustVerifyPin: !unlocks});
    expect(appNavigator.opened).toEqual(opens);
    expect(mobileVerification.verificationCode).toBe(code);
    expect(onboarding.errorMessages.MobileVerificationEntry ?? '').toMatch(error);
    expect(onboarding.isAwaitingNetworkRequest).toBe(false);
  },
);

test.each([
  [400, {message: 'Ese código no es.'}, 'Ese código no es.'],
  // This 401 means that the code is wrong. It must not end the earlier sign-up.
  [401, {message: 'Ese código no es.'}, 'Ese código no es.'],
  [403, null, 'Error'],
])('a code rejected with %i stays in its field, with an error', async (status, body, reason) => {
  const store = createStoreWithCode();
  store.dispatch(setCredentials({accessToken: 'old', authAction: 'SIGNUP'}));
  respondWith(status, body);
  store.dispatch(submitVerificationCode());
  await wait();

  const {mobileVerification, onboarding} = store.getState();
  expect(onboarding.errorMessages.MobileVerificationEntry).toMatch(reason);
  expect(onboarding.isAwaitingNetworkRequest).toBe(false);
  expect(mobileVerification.verificationCode).toBe('12345');
  expect(appNavigator.opened).toEqual([]);
});

test('a code is sent to a pasted phone number, which the code screen shows', async () => {
  const store = createStoreWithCode();
  store.dispatch(updatePhoneNumber('5512345678'));
  respondWith(200);
  store.dispatch(createVerificationCode(true));
  await wait();

  expect(sentBody()).toEqual({
    phoneNumber: {number: '+525512345678', countryIso2: 'MX'},
    smsOnly: true,
  });
  expect(appNavigator).toMatchObject({
    opened: ['MobileVerificationEntry'],
    params: {phoneNumber: '55 1234 5678'},
  });
  expect(store.getState().mobileVerification).toMatchObject({
    verificationCode: '',
    isVerificationCodeValid: false,
    isCodeSentBySms: true,
  });
});

test('verifying another phone number clears the sign-up form, and verifying the same one keeps it', async () => {
  const store = createStoreWithCode();
  const confirm = async (phoneNumber: string) => {
    store.dispatch(updatePhoneNumber(phoneNumber));
    store.dispatch(submitVerificationCode());
    await wait();
    return store.getState().signup;
  };
  respondWith(200, {authAction: 'SIGNUP', token: 'a token'});
  store.dispatch(updateEmailAddress('ana@correo.mx'));
  store.dispatch(updateInstalledApps('com.a, com.b'));
  await confirm('+52 5512345678');
  store.dispatch(updateCurpDetailsPayload({name: 'Ana'}));

  expect((await confirm('55 1234 5678')).curpDetails).toEqual({name: 'Ana'});
  expect(await confirm('+52 5587654321')).toMatchObject({
    phoneNumber: {number: '+525587654321', countryIso2: 'MX'},
    curpDetails: {},
    // These were entered before the number was verified, so they are kept.
    emailAddress: 'ana@correo.mx',
    installedApps: 'com.a, com.b',
  });
});

test('a verified phone number needs no other code until a code is requested for another number', async () => {
  const store = createStoreWithCode();
  const push = jest.spyOn(navigationRef, 'dispatch').mockImplementation();
  store.dispatch(setCredentials({accessToken: 'a token', authAction: 'SIGNUP'}));
  respondWith(400, {message: 'Ese número no existe.'});
  const requestCode = async (phoneNumber: string) => {
    appNavigator.goTo('PhoneAndEmailEntry', {confirmedNumber: '+525512345678'});
    store.dispatch(updatePhoneNumber(phoneNumber));
    store.dispatch(createVerificationCode(false));
    await wait();
    return backEnd.countRequestsTo('code/send');
  };
  expect(await requestCode('55 1234 5678')).toBe(0);
  expect(await requestCode('55 8765 4321')).toBe(1);
  respondWith(200);
  expect(await requestCode('55 1234 5678')).toBe(2);
  // The app opens another code screen, so that going back leads to this number and not to the previous one.
  expect(push.mock.lastCall?.[0]).toMatchObject({
    type: 'PUSH',
    payload: {name: 'MobileVerificationEntry', params: {phoneNumber: '55 1234 5678'}},
  });
});

test('going back before the response cancels the sign-in', async () => {
  const store = createStoreWithCode();
  respondWith(200, {authAction: 'LOGIN', token: 'a token'});
  store.dispatch(submitVerificationCode());
  appNavigator.goTo('Start');
  // After going back, the buttons are enabled at once, although the request is still in flight.
  expect(store.getState().onboarding.isAwaitingNetworkRequest).toBe(false);
  await wait();

  expect(appNavigator.opened).toEqual([]);
  expect(store.getState().auth.accessToken).toBeNull();
});

test('a response that requires an app update opens no other screen, and clears the loading flag', async () => {
  const store = createStoreWithCode();
  const forceUpgradeContent = {cta: 'Actualizar', message: 'Hay una nueva Tavu', updateUri: 'x:y'};
  respondWith(400, {shouldForceUpgrade: true, forceUpgradeContent});
  store.dispatch(createVerificationCode(true));
  await wait();

  expect(appNavigator.opened).toEqual([]);
  expect(store.getState().mobileVerification.isCodeSentBySms).toBe(false);
  expect(store.getState().forceUpgrade.forceUpgradeRequired).toBe(true);
  expect(store.getState().onboarding.isAwaitingNetworkRequest).toBe(false);
});
