import {act, screen} from '@testing-library/react';
import type {BootstrapPayload, VerificationStep} from '#/api/types/bootstrap';
import type {UserVerificationStatus} from '#/api/types/identityVerification';
import {getCurrentScreen, navigate, navigationRef, type RouteName} from '#/core/navigation';
import {identityCapture} from '#/platform/identityCapture';
import {setCredentials} from '#/session/auth/actions';
import {bootstrap} from '#/session/bootstrap/actions';
import {readAlert} from '#/testing/alert';
import {backEnd} from '#/testing/backEnd';
import {press} from '#/testing/press';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {setUpdateIdVerificationStatus, setUpdatePostMarketplaceSignupPath} from './actions';
import {identityVerificationRoutes} from './routes';
import {VerifyIDInterventionScreen} from './screens/VerifyIDInterventionScreen';

const CHECK = 'onfido/create-check';
const STATUS = 'profile/identity-verification/status';
const card = {uuid: 'card', brand: 'Visa', lastFourDigits: '4242'};

const ID = {type: 'ID', isComplete: false, index: 0} as const;
const CARD = {type: 'CARD', isComplete: false, index: 1} as const;
const SAVED_CARD = {...CARD, isComplete: true};
const UNKNOWN = {type: 'VOICE', isComplete: false, index: 2} as unknown as VerificationStep;

const getCurrentRoute = () => getCurrentScreen()?.name;
const open = (routeName: RouteName) => act(async () => void navigate({routeName} as never));

/** Signs in a user with this bootstrap payload, and opens a screen above home. */
async function start(routeName: RouteName, payload: BootstrapPayload = {}) {
  backEnd.responses['v2/bootstrap'] = {body: payload};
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
  await wait();
  await open(routeName);
  await wait();
  return store;
}

const captureWithOnfido = jest.spyOn(identityCapture, 'captureWithOnfido');
const captureWithSocure = jest.spyOn(identityCapture, 'captureWithSocure');

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  backEnd.responses = {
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
  ['an ID, after a card', 'INEVerifyIntervention', [SAVED_CARD, ID]],
  ['an unknown step', 'INEVerifyIntervention', [UNKNOWN]],
  ['another ID', 'INEVerifyIntervention', [{...ID, isComplete: true}]],
  ['only a card, which exists,', 'VerifySuccess', [SAVED_CARD]],
])('if %s is required, the first step is %s', async (_, route, verificationSteps) => {
  await start('InterventionEntry', {verificationSteps});
  expect(getCurrentRoute()).toBe(route);
});

test.each([
  ['the step', [ID], [{...ID, isComplete: true}], 'VerifySuccess'],
  ['no steps', [], [], 'INEVerifyIntervention'],
  ['only a saved card', [SAVED_CARD], [SAVED_CARD], 'INEVerifyIntervention'],
])(
  'if the back end lists %s, a rejected loan requires the documents once, and again after a bad result',
  async (_, before, during, routeAfterRestart) => {
    const params = {isLoanRejected: true};
    const openAfterRejection = async () => {
      await open('Home');
      await act(async () => void navigate({routeName: 'InterventionEntry', params}));
      await wait();
      return getCurrentRoute();
    };
    const store = await start('Home', {verificationSteps: before});
    expect(await openAfterRejection()).toBe('INEVerifyIntervention');
    backEnd.responses['v2/bootstrap'] = {body: {verificationSteps: during}};
    setStatusResponse(null);
    await press('Accept and continue');
    await wait(60_000);
    expect(await openAfterRejection()).toBe('VerifySuccess');

    // The step may stay complete after a bad result.
    setStatusResponse('REJECTED');
    // The app may only notice the bad result now.
    await openAfterRejection();
    expect(await openAfterRejection()).toBe('INEVerifyIntervention');

    // After a restart, the app no longer knows the result.
    act(() => void store.dispatch(setUpdateIdVerificationStatus(null)));
    setStatusResponse(null);
    expect(await openAfterRejection()).toBe(routeAfterRestart);
  },
);

const provider = (value: string) => [{key: 'identity_verification_provider', value}];

test.each([
  ['Onfido', 'onfido', CHECK],
  ['Onfido, the default,', 'control', CHECK],
  ['Socure', 'socure', 'socure/start-verification/document'],
])('the back end checks documents from %s, and home is refreshed', async (_, value, check) => {
  const verificationSteps = [ID, UNKNOWN];
  const store = await start('InterventionEntry', {verificationSteps, experiments: provider(value)});
  await press('Accept and continue');
  expect(backEnd.countRequestsTo(check)).toBe(1);
  expect(getCurrentRoute()).toBe('VerifySuccess');

  expect(store.getState().kyc.freezeVerification).toBe(true);
  expect(backEnd.countRequestsTo('v2/bootstrap')).toBe(2);
  await wait(15_000);
  expect(store.getState().kyc.freezeVerification).toBe(false);
  expect(backEnd.countRequestsTo('v2/bootstrap')).toBe(3);
});

test('a failed request to check the documents can be retried without capturing them again', async () => {
  backEnd.responses[CHECK] = {status: 500};
  const store = await start('InterventionEntry', {verificationSteps: [ID]});
  await press('Accept and continue');
  expect(getCurrentRoute()).toBe('INEVerifyIntervention');
  expect(store.getState().kyc.freezeVerification).toBe(false);
  screen.getByRole('alert');

  backEnd.responses[CHECK] = {};
  await press('Try again');
  expect(getCurrentRoute()).toBe('VerifySuccess');
  expect(captureWithOnfido).toHaveBeenCalledTimes(1);
});

test('after a rejected request to check the documents, they are captured again', async () => {
  backEnd.responses[CHECK] = {status: 400, body: {message: 'No se lee tu INE'}};
  await start('InterventionEntry', {verificationSteps: [ID]});
  await press('Accept and continue');
  screen.getByText('No se lee tu INE');

  backEnd.responses[CHECK] = {};
  await press('Try again');
  expect(getCurrentRoute()).toBe('VerifySuccess');
  expect(captureWithOnfido).toHaveBeenCalledTimes(2);
});

test('documents are not checked if another user has signed in during their capture', async () => {
  let finish = (_documentUuid: string) => {};
  captureWithSocure.mockReturnValue(new Promise(resolve => (finish = resolve)));
  const store = await start('InterventionEntry', {experiments: provider('socure')});
  await press('Accept and continue');
  store.dispatch(setCredentials({accessToken: 'token of another', authAction: 'API'}));
  finish('document');
  await wait();
  expect(backEnd.countRequestsTo('socure/start-verification/document')).toBe(0);
});

test('a cancelled or failed capture of the documents can be started again', async () => {
  await start('InterventionEntry');
  captureWithOnfido.mockResolvedValueOnce(false);
  await press('Accept and continue');
  captureWithOnfido.mockRejectedValueOnce(new Error('The token has expired'));
  await press('Accept and continue');
  expect(backEnd.countRequestsTo(CHECK)).toBe(0);
  expect(backEnd.countRequestsTo('onfido/create-applicant')).toBe(2);
  await press('Try again');
  expect(backEnd.countRequestsTo(CHECK)).toBe(1);
});

test('account recovery always uses Onfido, with its own credentials', async () => {
  await start('InterventionEntry', {experiments: provider('socure')});
  await open('AccountRecoveryINEVerification');
  await wait();
  await press('Accept and continue');
  expect(captureWithOnfido).toHaveBeenCalledWith('recovering applicant');
  expect(backEnd.countRequestsTo('recovery/onfido/create-check')).toBe(1);
  expect(getCurrentRoute()).toBe('AccountRecoveryVerificationInProgress');
  act(() => navigationRef.goBack());
  expect(getCurrentRoute()).toBe('Start');
});

test('adding a debit card completes the debit card step', async () => {
  const store = await start('InterventionEntry', {verificationSteps: [ID, CARD]});
  await press('Accept and continue');
  await press('Accept and continue');
  expect(getCurrentRoute()).toBe('AddPaymentMethod');
  act(() => void store.dispatch({type: 'repayment/ADD_CARD', payload: card}));
  expect(getCurrentRoute()).toBe('AddPaymentMethod');
  act(() => navigationRef.goBack());
  await wait();
  expect(getCurrentRoute()).toBe('VerifySuccess');
});

test('without camera permission, the button opens the phone’s settings', async () => {
  let setAllowed = (_isAllowed: boolean) => {};
  jest.spyOn(identityCapture, 'watchCameraPermission').mockImplementationOnce(listener => {
    setAllowed = listener;
    listener(false);
    return () => {};
  });
  await start('InterventionEntry');
  screen.getByRole('button', {name: 'Open settings'});
  act(() => setAllowed(true));
  screen.getByRole('button', {name: 'Accept and continue'});
});

test.each([
  [1, ''],
  [2, '3rd verification attempt'],
  [3, ''],
])('the warning after failed attempt %i is "%s"', async (failedIdVerificationAttempts, title) => {
  await start('InterventionEntry', {applicationState: {failedIdVerificationAttempts}});
  expect(readAlert()).toMatch(title || /^$/);
});

const setStatusResponse = (verificationStatus: UserVerificationStatus['verificationStatus']) => {
  backEnd.responses[STATUS] = {body: {verificationStatus}};
};

test('a purchase waits for the result of the new identity verification, and ignores an older result', async () => {
  setStatusResponse(null);
  const store = await start('Home', {verificationSteps: [ID]});
  store.dispatch(setUpdatePostMarketplaceSignupPath(true));
  store.dispatch(setUpdateIdVerificationStatus({verificationStatus: 'REJECTED'}));
  await open('InterventionEntry');
  await wait();
  await press('Accept and continue');
  expect(getCurrentRoute()).toBe('MarketplaceSignupIdVerificationSuccess');
  await wait(6000);
  screen.getByText('This may take a few minutes');

  setStatusResponse('EXPIRED');
  await wait(10_000);
  screen.getByText('Your ID has expired. Try again with a valid one');
  const requestCount = backEnd.countRequestsTo(STATUS);
  await wait(60_000);
  expect(backEnd.countRequestsTo(STATUS)).toBe(requestCount);

  await press('Try again');
  expect(getCurrentRoute()).toBe('INEVerifyIntervention');
  expect(store.getState().kyc.inPostMarketplaceSignupPath).toBe(true);
});

test('a verification result that takes more than a minute is still shown when it arrives', async () => {
  backEnd.responses[STATUS] = {status: 500};
  const store = await start('MarketplaceSignupIdVerificationSuccess');
  await wait(59_000);
  expect(readAlert()).toBe('');
  const ring = document.querySelector('circle[stroke-dashoffset]');
  expect(Number(ring?.getAttribute('stroke-dashoffset'))).toBeLessThan(10);
  setStatusResponse('VERIFIED');
  backEnd.responses[STATUS] = {...backEnd.responses[STATUS], delayMs: 3000};
  await wait(2000);
  screen.getByText(/We'll notify you/);
  await wait(3000);
  screen.getByText('Your identity has been verified!');
  await press('Exit');
  expect(getCurrentRoute()).toBe('Home');
  expect(store.getState().kyc.inPostMarketplaceSignupPath).toBe(false);
});
