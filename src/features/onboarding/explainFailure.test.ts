import type {AuthAction} from '#/api/types/session';
import {navigationRef} from '#/core/navigation';
import {setCredentials} from '#/session/auth/actions';
import {pressInAlert, readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {completedPinEntry, submitEmailVerificationActionPin} from './account-recovery/actions';
import {createOnfidoApplicantForAccountRecovery} from './identity-verification/actions';
import {login} from './pin-login/actions';

async function submit(authAction: AuthAction, submission: {type: string}) {
  const store = createStore();
  store.dispatch(setCredentials({accessToken: 'old', authAction}));
  store.dispatch(submission);
  await new Promise(resolve => setTimeout(resolve));
}

beforeEach(() => {
  backEnd.open();
  appNavigator.open('PinLogin');
  const routes = ['Start', 'PhoneEntry', 'PinLogin'].map(name => ({key: name, name}));
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({routes} as never);
});

test.each([
  ['LOGIN', 'login/pin', login('2580'), {message: 'Tu sesión terminó'}, /Tu sesión terminó/],
  ['LOGIN', 'recovery/code', submitEmailVerificationActionPin(), {}, /took too long/],
  ['RESET_PIN', 'recovery/pin', completedPinEntry(), {message: 'Venció'}, /Venció/],
  [
    'ACCOUNT_RECOVERY',
    'recovery/onfido/create-applicant',
    createOnfidoApplicantForAccountRecovery(),
    {},
    /took too long/,
  ],
] as const)(
  'if a %s token has expired and %s fails, the user can start again with the phone number',
  async (authAction, path, submission, body, reason) => {
    backEnd.responses[path] = {status: 401, body};
    await submit(authAction, submission);
    expect(readAlert()).toMatch(reason);
    pressInAlert('Start again');
    expect(appNavigator.opened.at(-1)).toBe('PhoneEntry');
  },
);

test('a wrong PIN opens no alert', async () => {
  backEnd.responses['login/pin'] = {status: 401, body: {message: 'Ese no es tu NIP'}};
  await submit('LOGIN', login('1111'));
  expect(readAlert()).toBe('');
});
