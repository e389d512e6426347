import {navigationRef} from '#/core/navigation';
import {setCredentials} from '#/session/auth/actions';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {updateCurp, updatePhoneNumber, updatePin} from '../phone-verification/actions';
import {
  draftCredentialsAction,
  getCurpARWithIDV,
  pinChanged,
  recoverLogin,
} from '../pin-login/actions';
import * as actions from './actions';

const dispatch = jest.spyOn(navigationRef, 'dispatch').mockImplementation(() => {});

beforeAll(() => jest.spyOn(console, 'error').mockImplementation());

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  appNavigator.open('PhoneRecoveryCurpEntry');
  dispatch.mockClear();
});

afterEach(() => jest.useRealTimers());

const recoveryToken = {authAction: 'ACCOUNT_RECOVERY', token: 'recovery'};
const curpPath = 'recovery/curp/RALA750719MJCMNN07/exists';

test.each([
  [{body: {...recoveryToken, maskedEmail: 'a***@b.mx'}}, 'AccountRecoveryAccessToEmailChoice'],
  [{status: 403, body: {loanRejectionReason: 'SCORE'}}, 'ApplicationRejection'],
  [
    {status: 403, body: {isAccountRecoveryIDVProcessing: true}},
    'AccountRecoveryVerificationInProgress',
  ],
  [{status: 404, body: {}}, 'AccountRecoveryWrongCurpError'],
  [{status: 400, body: {message: 'Esa CURP no existe.'}}, 'AccountRecoveryWrongCurpError'],
  // After an error that a retry can fix, the screen stays open.
  [{status: 0}, undefined, /connect/],
  [{status: 500}, undefined, /server/],
])('the response %j to a CURP opens %s', async (response, route, message = /^$/) => {
  const store = createStore();
  backEnd.responses[curpPath] = response;
  store.dispatch(updateCurp(' rala750719mjcmnn07 '));
  store.dispatch(getCurpARWithIDV());
  await wait(5000);

  const {errorMessages, isAwaitingNetworkRequest} = store.getState().onboarding;
  expect(appNavigator.opened).toEqual(route ? [route] : []);
  expect(errorMessages.PhoneRecoveryCurpEntry ?? '').toMatch(message);
  expect(isAwaitingNetworkRequest).toBe(false);
});

test('if the app does not know a kind of recovery, the current screen shows its description', async () => {
  const store = createStore();
  const description = 'Recupera tu cuenta en una sucursal';
  backEnd.responses['recovery/start'] = {body: {recoveryFlowInfo: {type: 'BRANCH', description}}};
  appNavigator.goTo('PinLogin');
  store.dispatch(recoverLogin());
  await wait(5000);
  expect(store.getState().onboarding.errorMessages.PinLogin).toBe(description);
});

test('a mistyped or rejected new PIN is entered again, and a valid one signs the user in', async () => {
  const store = createStore();
  const submit = async (firstPin: string, secondPin: string) => {
    store.dispatch(actions.updatedFirstPin(firstPin));
    store.dispatch(actions.updatedSecondPin(secondPin));
    store.dispatch(actions.completedPinEntry());
    await wait(5000);
    return store.getState();
  };

  const mistyped = await submit('1111', '1112');
  expect(backEnd.requests).toEqual([]);
  expect(mistyped.accountRecoveryPin).toMatchObject({firstPin: '1111', secondPin: ''});
  expect(mistyped.onboarding.errorMessages.AccountRecoveryPinConfirmation).toMatch(/do not match/);
  expect(appNavigator.opened).toEqual([]);

  backEnd.responses['recovery/pin'] = {status: 400, body: {message: 'Muy fácil'}};
  const {accountRecoveryPin, onboarding} = await submit('1111', '1111');
  expect(accountRecoveryPin).toMatchObject({firstPin: '', secondPin: ''});
  expect(onboarding.errorMessages.AccountRecoveryPinEntry).toBe('Muy fácil');
  expect(appNavigator.opened).toEqual(['AccountRecoveryPinEntry']);

  backEnd.responses['recovery/pin'] = {body: {authAction: 'API', token: 'session'}};
  const {auth} = await submit('7391', '7391');
  expect(auth).toMatchObject({accessToken: 'session', authAction: 'API', mustVerifyPin: true});
});

test('a new PIN that is saved after the user has gone back signs them in', async () => {
  const store = createStore();
  const response = {body: {authAction: 'API', token: 'session'}, delayMs: 1000};
  backEnd.responses['recovery/pin'] = response;
  appNavigator.goTo('AccountRecoveryPinConfirmation');
  store.dispatch(actions.updatedFirstPin('7391'));
  store.dispatch(actions.updatedSecondPin('7391'));
  store.dispatch(actions.completedPinEntry());
  await wait(100);
  appNavigator.goTo('AccountRecoveryPinEntry');
  await wait(5000);
  expect(store.getState().auth.accessToken).toBe('session');
  expect(store.getState().onboarding.isAwaitingNetworkRequest).toBe(false);
});

test('the field for the new phone number does not contain the old one', async () => {
  const store = createStore();
  store.dispatch(updatePhoneNumber('+52 55 1234 5678'));
  backEnd.responses['recovery/phone/confirm-email-verification'] = {body: recoveryToken};
  store.dispatch(actions.submitEmailVerificationAction());
  await wait(5000);
  expect(dispatch.mock.lastCall?.[0]).toMatchObject({
    payload: {name: 'AccountRecoveryNewPhoneEntry'},
  });
  expect(store.getState().mobileVerification.phoneNumberDisplay).toBe('');
});

test('each time the PIN is rejected at the end of the recovery, the user can type it again', async () => {
  const store = createStore();
  store.dispatch(actions.updateRecoveryFlowAction(true));
  store.dispatch(updatePhoneNumber('+52 55 9876 5432'));
  store.dispatch(updatePin('1111'));
  backEnd.responses['recovery/phone/confirm-sms-code'] = {body: recoveryToken};
  backEnd.responses['recovery/phone/confirm-pin'] = {status: 400, body: {message: 'Otro NIP'}};
  store.dispatch(actions.confirmCodeForNewPhone());
  await wait(5000);

  expect(dispatch.mock.lastCall?.[0]).toMatchObject({payload: {name: 'AccountRecoveryPinLogin'}});
  expect(store.getState().onboarding.errorMessages.AccountRecoveryPinLogin).toBe('Otro NIP');
  store.dispatch(pinChanged('2222'));
  store.dispatch(actions.accountRecoveryLogin());
  await wait(5000);
  expect(backEnd.requests.map(({body}) => body)).toMatchObject([{}, {pin: '1111'}, {pin: '2222'}]);
  expect(store.getState().pinLogin.pinCode).toBe('');
});

test('submitting the new credentials retries a failed token request, and keeps the phone number', async () => {
  const store = createStore();
  store.dispatch(setCredentials({accessToken: 'login', authAction: 'LOGIN'}));
  store.dispatch(actions.updateAccountRecoveryWithIDVNewPhoneNumber('+52 '));
  store.dispatch(actions.updateAccountRecoveryWithIDVNewPIN('7391'));
  store.dispatch(actions.updateAccountRecoveryWithIDVNewEmail('ana@correo.mx'));

  store.dispatch(draftCredentialsAction());
  await wait(5000);
  expect(appNavigator.opened).toEqual(['AccountRecoveryUpdateCredentialsScreen']);

  backEnd.responses['login/pin-recovery-token'] = {body: recoveryToken};
  backEnd.responses['recovery/user-without-credentials/draft'] = {};
  store.dispatch(draftCredentialsAction());
  await wait(5000);
  expect(backEnd.requests.at(-1)?.body).toEqual({
    newPin: '7391',
    newEmail: 'ana@correo.mx',
    newPhoneNumber: null,
  });
  expect(appNavigator.opened.at(-1)).toBe('AccountRecoveryINEVerification');
});
