import type {AuthAction} from '#/api/types/session';
import {navigationRef} from '#/core/navigation';
import {maybeUpdateReferralLink} from '#/features/referrals/actions';
import {setCredentials} from '#/session/auth/actions';
import {pressInAlert, readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {completedPinEntry, submitEmailVerificationActionPin} from './account-recovery/actions';
import {createOnfidoApplicantForAccountRecovery} from './identity-verification/actions';
import {login} from './pin-login/actions';
import {getGenerateCurp} from './sign-up/actions';

async function submit(authAction: AuthAction, submission: {type: string}) {
  const store = createStore();
  store.dispatch(setCredentials({accessToken: 'old', authAction}));
  store.dispatch(submission);
  await new Promise(resolve => setTimeout(resolve));
  return store;
}

beforeEach(() => {
  backEnd.open();
  appNavigator.open('PinLogin');
  const routes = ['Start', 'PhoneEntry', 'PinLogin'].map(name => ({key: name, name}));
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({routes} as never);
});

test.each([
  ['LOGIN', 'login/pin', login('2580'), {message: 'Tu sesión terminó'}, /Tu sesión terminó/],
  ['LOGIN', 'recovery/code', submitEmailVerificationActionPin(), {}, /If it's been a while/],
  // This request contains no current PIN, so a PIN in the message doesn't mean that the user has mistyped theirs.
  ['RESET_PIN', 'recovery/pin', completedPinEntry(), {message: 'Pide otro NIP'}, /Pide otro/],
  [
    'ACCOUNT_RECOVERY',
    'recovery/onfido/create-applicant',
    createOnfidoApplicantForAccountRecovery(),
    {},
    /If it's been a while/,
  ],
  [
    'SIGNUP',
    'referrals/maybe-update-referral-link-submission',
    maybeUpdateReferralLink({
      name: 'Ana',
      phoneNumber: {number: '+525598700001', countryIso2: 'MX'},
    }),
    {},
    /If it's been a while/,
  ],
] as const)(
  'if the back end rejects a %s token for %s, the user can stay or start again with the phone number',
  async (authAction, path, submission, body, reason) => {
    backEnd.responses[path] = {status: 401, body};
    await submit(authAction, submission);
    expect(readAlert()).toMatch(reason);
    expect(appNavigator.opened).not.toContain('PhoneEntry');
    pressInAlert('Start again');
    expect(appNavigator.opened.at(-1)).toBe('PhoneEntry');
  },
);

test('a 401 without a message does not ask a new user to log in', async () => {
  backEnd.responses['curp/generate'] = {status: 401};
  const store = await submit('SIGNUP', getGenerateCurp({}));
  expect(store.getState().onboarding.errorMessages.DocumentEntry).toMatch(/^That didn't work/);
  pressInAlert('Close');
});

test.each([
  [{message: 'Ese no es tu NIP'}, 'Ese no es tu NIP'],
  [undefined, /^Check your PIN/],
])('a wrong PIN opens no alert if the response is %j', async (body, message) => {
  backEnd.responses['login/pin'] = {status: 401, body};
  const store = await submit('LOGIN', login('1111'));
  expect(readAlert()).toBe('');
  expect(store.getState().onboarding.errorMessages.PinLogin).toMatch(message);
});
