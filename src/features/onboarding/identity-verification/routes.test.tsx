import {act, fireEvent, screen} from '@testing-library/react';
import type {BootstrapPayload, VerificationStep} from '#/api/types/bootstrap';
import type {UserVerificationStatus} from '#/api/types/identityVerification';
import {getCurrentScreen, navigate, navigationRef, type RouteName} from '#/core/navigation';
import {identityCapture} from '#/platform/identityCapture';
import {setCredentials} from '#/session/auth/actions';
import {bootstrap} from '#/session/bootstrap/actions';
import {readAlert} from '#/testing/alert';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {setUpdateIdVerificationStatus, setUpdatePostMarketplaceSignupPath} from './actions';
import {identityVerificationRoutes} from './routes';
import {VerifyIDInterventionScreen} from './screens/VerifyIDInterventionScreen';

const CHECK = 'onfido/create-check';
const STATUS = 'profile/identity-verification/status';
const card = {uuid: 'card', brand: 'Visa', lastFourDigits: '4242'};

const ID = {type: 'ID', isComplete: false, index: 0} as const;
const CARD = {type: 'CARD', isComplete: false, index: 1} as const;
const UNKNOWN = {type: 'VOICE', isComplete: false, index: 2} as unknown as VerificationStep;

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const routeInFront = () => getCurrentScreen()?.name;
const open = (routeName: RouteName) => act(async () => void navigate({routeName} as never));
async function press(name: string) {
  fireEvent.click(screen.getByRole('button', {name}));
  await pass(1);
}

/** Opens a screen over home, for a user with this payload. */
async function start(routeName: RouteName, payload: BootstrapPayload = {}) {
  backEnd.answers['v2/bootstrap'] = {body: payload};
  const store = createSignedInStore();
  store.dispatch(bootstrap());
  renderRoutes(store, [
    {name: 'Home'},
    {name: 'AddPaymentMethod'},
    {name: 'Start'},
    {name: 'AccountRecoveryVerificationInProgress'},
    {name: 'AccountRecoveryINEVerification', getComponent: () => VerifyIDInterventionScreen},
    ...identityVerificationRoutes,
  ]);
  await pass(1);
  await open(routeName);
  await pass(1);
  return store;
}

const captureWithOnfido = jest.spyOn(identityCapture, 'captureWithOnfido');
const captureWithSocure = jest.spyOn(identityCapture, 'captureWithSocure');

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  backEnd.answers = {
    'onfido/create-applicant': {body: {sdk_token: 'applicant'}},
    'recovery/onfido/create-applicant': {body: {sdk_token: 'recovering applicant'}},
    'socure/sdk-key': {body: {sdkKey: 'key'}},
    [CHECK]: {},
    'recovery/onfido/create-check': {},
    'socure/start-verification/document': {},
    cards: {body: []},
  };
  captureWithOnfido.mockReset().mockResolvedValue(true);
  captureWithSocure.mockReset().mockResolvedValue('document');
});

afterEach(() => {
  document.querySelector('dialog')?.remove();
  jest.useRealTimers();
});

test.each([
  ['nothing', 'INEVerifyIntervention', []],
  ['a card, after an ID', 'DebitCardIntervention', [{...ID, isComplete: true}, UNKNOWN, CARD]],
  ['an ID, after a card', 'INEVerifyIntervention', [{...CARD, isComplete: true}, ID]],
  ['what the app does not know', 'INEVerifyIntervention', [UNKNOWN]],
])('asked for %s, a person begins at %s', async (_, route, verificationSteps) => {
  await start('InterventionEntry', {verificationSteps});
  expect(routeInFront()).toBe(route);
});

const provider = (value: string) => [{key: 'identity_verification_provider', value}];

test.each([
  ['Onfido', 'onfido', CHECK],
  ['Onfido for want of a known service', 'control', CHECK],
  ['Socure', 'socure', 'socure/start-verification/document'],
])('a capture by %s is checked, and home told of it', async (_, value, check) => {
  const verificationSteps = [ID, UNKNOWN];
  const store = await start('InterventionEntry', {verificationSteps, experiments: provider(value)});
  await press('Accept and continue');
  expect(backEnd.countOf(check)).toBe(1);
  expect(routeInFront()).toBe('VerifySuccess');

  expect(store.getState().kyc.freezeVerification).toBe(true);
  expect(backEnd.countOf('v2/bootstrap')).toBe(2);
  await pass(15_000);
  expect(store.getState().kyc.freezeVerification).toBe(false);
  expect(backEnd.countOf('v2/bootstrap')).toBe(3);
});

test('a check that the back end has not heard of is sent again, without another capture', async () => {
  backEnd.answers[CHECK] = {status: 500};
  const store = await start('InterventionEntry', {verificationSteps: [ID]});
  await press('Accept and continue');
  expect(routeInFront()).toBe('INEVerifyIntervention');
  expect(store.getState().kyc.freezeVerification).toBe(false);
  screen.getByRole('alert');

  backEnd.answers[CHECK] = {};
  await press('Try again');
  expect(routeInFront()).toBe('VerifySuccess');
  expect(captureWithOnfido).toHaveBeenCalledTimes(1);
});

test('a check that is refused for good needs another capture', async () => {
  backEnd.answers[CHECK] = {status: 400, body: {message: 'No se lee tu INE'}};
  await start('InterventionEntry', {verificationSteps: [ID]});
  await press('Accept and continue');
  screen.getByText('No se lee tu INE');

  backEnd.answers[CHECK] = {};
  await press('Try again');
  expect(routeInFront()).toBe('VerifySuccess');
  expect(captureWithOnfido).toHaveBeenCalledTimes(2);
});

test('a capture of one user is not checked for the next', async () => {
  let finish = (_documentUuid: string) => {};
  captureWithSocure.mockReturnValue(new Promise(resolve => (finish = resolve)));
  const store = await start('InterventionEntry', {experiments: provider('socure')});
  await press('Accept and continue');
  store.dispatch(setCredentials({accessToken: 'token of another', authAction: 'API'}));
  finish('document');
  await pass(1);
  expect(backEnd.countOf('socure/start-verification/document')).toBe(0);
});

test('a capture that is cancelled or fails can be begun again', async () => {
  await start('InterventionEntry');
  captureWithOnfido.mockResolvedValueOnce(false);
  await press('Accept and continue');
  captureWithOnfido.mockRejectedValueOnce(new Error('The token has expired'));
  await press('Accept and continue');
  expect(backEnd.countOf(CHECK)).toBe(0);
  expect(backEnd.countOf('onfido/create-applicant')).toBe(2);
  await press('Try again');
  expect(backEnd.countOf(CHECK)).toBe(1);
});

test('recovering an account always uses Onfido, with an applicant of its own', async () => {
  await start('InterventionEntry', {experiments: provider('socure')});
  await open('AccountRecoveryINEVerification');
  await pass(1);
  await press('Accept and continue');
  expect(captureWithOnfido).toHaveBeenCalledWith('recovering applicant');
  expect(backEnd.countOf('recovery/onfido/create-check')).toBe(1);
  expect(routeInFront()).toBe('AccountRecoveryVerificationInProgress');
  act(() => navigationRef.goBack());
  expect(routeInFront()).toBe('Start');
});

test('a debit card that was added completes its step', async () => {
  const store = await start('InterventionEntry', {verificationSteps: [ID, CARD]});
  await press('Accept and continue');
  await press('Accept and continue');
  expect(routeInFront()).toBe('AddPaymentMethod');
  act(() => void store.dispatch({type: 'repayment/ADD_CARD', payload: card}));
  expect(routeInFront()).toBe('AddPaymentMethod');
  act(() => navigationRef.goBack());
  await pass(1);
  expect(routeInFront()).toBe('VerifySuccess');
});

test('without the camera there is a way to the settings, until it is allowed', async () => {
  let tell = (_isAllowed: boolean) => {};
  jest.spyOn(identityCapture, 'watchCameraPermission').mockImplementationOnce(listener => {
    tell = listener;
    listener(false);
    return () => {};
  });
  await start('InterventionEntry');
  screen.getByRole('button', {name: 'Open settings'});
  act(() => tell(true));
  screen.getByRole('button', {name: 'Accept and continue'});
});

test.each([
  [1, ''],
  [2, '3rd verification attempt'],
  [3, ''],
])('after %i failed attempts the warning is "%s"', async (failedIdVerificationAttempts, title) => {
  await start('InterventionEntry', {applicationState: {failedIdVerificationAttempts}});
  expect(readAlert()).toMatch(title || /^$/);
});

const answerStatus = (verificationStatus: UserVerificationStatus['verificationStatus']) => {
  backEnd.answers[STATUS] = {body: {verificationStatus}};
};

test('a purchase waits for the verdict, and an old one does not count', async () => {
  answerStatus(null);
  const store = await start('Home', {verificationSteps: [ID]});
  store.dispatch(setUpdatePostMarketplaceSignupPath(true));
  store.dispatch(setUpdateIdVerificationStatus({verificationStatus: 'REJECTED'}));
  await open('InterventionEntry');
  await pass(1);
  await press('Accept and continue');
  expect(routeInFront()).toBe('MarketplaceSignupIdVerificationSuccess');
  await pass(6000);
  screen.getByText('This may take a few minutes');

  answerStatus('EXPIRED');
  await pass(10_000);
  screen.getByText('Your ID has expired. Try again with a valid one');
  const asked = backEnd.countOf(STATUS);
  await pass(60_000);
  expect(backEnd.countOf(STATUS)).toBe(asked);

  await press('Try again');
  expect(routeInFront()).toBe('INEVerifyIntervention');
  expect(store.getState().kyc.inPostMarketplaceSignupPath).toBe(true);
});

test('a verdict that takes long is told whenever it comes', async () => {
  backEnd.answers[STATUS] = {status: 500};
  const store = await start('MarketplaceSignupIdVerificationSuccess');
  await pass(59_000);
  expect(readAlert()).toBe('');
  const ring = document.querySelector('circle[stroke-dashoffset]');
  expect(Number(ring?.getAttribute('stroke-dashoffset'))).toBeLessThan(10);
  answerStatus('VERIFIED');
  backEnd.answers[STATUS] = {...backEnd.answers[STATUS], delayMs: 3000};
  await pass(2000);
  screen.getByText(/We'll notify you/);
  await pass(3000);
  screen.getByText('Your identity has been verified!');
  await press('Exit');
  expect(routeInFront()).toBe('Home');
  expect(store.getState().kyc.inPostMarketplaceSignupPath).toBe(false);
});
