import {act, fireEvent, screen} from '@testing-library/react';
import {unauthenticated} from '#/api/gateActions';
import type {ProfileInfo} from '#/api/types/profile';
import {getCurrentScreen, navigate, navigateBack, type RouteName} from '#/core/navigation';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {readAlert} from '#/testing/alert';
import {backEnd} from '#/testing/backEnd';
import {press} from '#/testing/press';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {launchPersonalInfoAction} from '../actions';
import {getPersonalInfo} from '../personal-info/actions';
import {settingsRoutes} from './routes';

const ana: ProfileInfo = {
  displayName: 'Ana López',
  email: 'ana@correo.mx',
  emailVerified: true,
  phoneNumber: '+52 55 1234 5678',
};

const run = (work: () => unknown) => act(async () => void work());
const latest = (elements: HTMLElement[]) => elements.at(-1) as HTMLInputElement;

const type = (name: string, value: string) =>
  fireEvent.change(latest(screen.getAllByLabelText(name)), {target: {value}});

/** Opens the settings as a signed-in user, with another screen on top. */
async function open(routeName: RouteName) {
  const store = createSignedInStore();
  renderRoutes(store, settingsRoutes);
  await wait();
  await run(() => navigate({routeName} as {routeName: 'Security'}));
  await wait();
  return store;
}

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  backEnd.responses.profile = {body: ana};
});
afterEach(() => {
  jest.useRealTimers();
  document.body.replaceChildren();
});

test('a profile that could not be loaded can be requested again', async () => {
  backEnd.responses.profile = {status: 500};
  const store = await open('AccountSettings');
  await run(() => store.dispatch(launchPersonalInfoAction()));
  await wait();
  expect(backEnd.countRequestsTo('profile')).toBe(1);
  backEnd.responses.profile = {body: ana};
  await press(/try again/i);
  expect(screen.getByText('Ana López')).toBeTruthy();
  expect(backEnd.countRequestsTo('profile')).toBe(2);
});

test.each([
  ['ana@gmial.com', {body: ana}, /not valid/, 0],
  ['ana', {body: ana}, /not valid/, 0],
  ['eva@correo.mx', {status: 400, body: {message: 'It is taken'}}, 'It is taken', 1],
  ['eva@correo.mx', {}, /went wrong/, 1],
  ['eva@correo.mx', {body: {}}, /went wrong/, 1],
])(
  'the e-mail address %s is not saved if the response is %j',
  async (address, response, message, requestCount) => {
    const store = await open('EmailEdit');
    backEnd.responses.profile = response;
    type('Email', address);
    await press('Done');
    expect(screen.getByText(message)).toBeTruthy();
    expect(backEnd.requests.filter(({method}) => method === 'PUT')).toHaveLength(requestCount);
    expect(getCurrentScreen()?.name).toBe('EmailEdit');
    expect(store.getState().emailEdit).toMatchObject({email: ana.email, editedEmail: address});
    expect(store.getState().personalInfo.payload).toEqual(ana);
  },
);

test('a late response with the old profile does not replace a newer e-mail address', async () => {
  backEnd.responses.profile = {body: ana, delayMs: 1000};
  const store = await open('EmailEdit');
  type('Email', 'eva@correo.mx');
  await wait(1000);
  expect(store.getState().emailEdit).toMatchObject({
    email: ana.email,
    editedEmail: 'eva@correo.mx',
  });

  await run(() => store.dispatch(getPersonalInfo()));
  backEnd.responses.profile = {body: {...ana, email: 'eva@correo.mx', emailVerified: false}};
  await press('Done');
  expect(getCurrentScreen()?.name).toBe('PersonalInfo');
  await wait(1000);
  expect(screen.getByText('Not verified')).toBeTruthy();
  expect(store.getState().emailEdit.email).toBe('eva@correo.mx');
});

test('the code confirms the phone number that it was sent to, even if the form has changed since', async () => {
  await open('PersonalInfo');
  await press(ana.phoneNumber);
  backEnd.responses['update/phone/send-sms-code'] = {delayMs: 1000};
  type('Please enter your new number below', '+52 5587654321');
  await press('Continue');
  type('Please enter your new number below', '+52 5587654329');
  await wait(1000);
  backEnd.responses['update/phone/confirm-sms-code'] = {status: 400, body: {message: 'Wrong code'}};
  type('Code', '54321');
  await press('Continue');
  expect(getCurrentScreen()?.name).toBe('PhoneEdit');
  expect(screen.getByText('Wrong code')).toBeTruthy();

  type('Please enter your new number below', '+52 5587654321');
  await press('Continue');
  await wait(1000);
  expect(latest(screen.getAllByLabelText('Code')).value).toBe('');
  const updates = backEnd.requests.filter(({path}) => path.startsWith('update/phone'));
  expect(updates.map(({body}) => (body as {phoneNumber: object}).phoneNumber)).toEqual(
    Array(3).fill({number: '+525587654321', countryIso2: 'MX'}),
  );
});

test('a new phone number is saved even if the user goes back before the response', async () => {
  await open('PersonalInfo');
  await press(ana.phoneNumber);
  backEnd.responses['update/phone/send-sms-code'] = {};
  type('Please enter your new number below', '+52 5587654321');
  await press('Continue');
  backEnd.responses.profile = {body: {...ana, phoneNumber: '+52 55 8765 4321'}};
  backEnd.responses['update/phone/confirm-sms-code'] = {
    ...backEnd.responses.profile,
    delayMs: 1000,
  };
  type('Code', ' 12345');
  await press('Continue');
  expect(backEnd.requests.at(-1)?.body).toEqual({
    phoneNumber: {number: '+525587654321', countryIso2: 'MX'},
    code: '12345',
  });
  await run(() => navigateBack());
  await wait(1000);
  expect(getCurrentScreen()?.name).toBe('PhoneEdit');
  await run(() => navigateBack());
  expect(screen.getByText('+52 55 8765 4321')).toBeTruthy();
});

test('a wrong PIN does not end the session, although the response has the status 401', async () => {
  const store = await open('UpdatePin');
  backEnd.responses.pin = {status: 401, body: {message: 'Not your PIN'}, delayMs: 1000};
  type('Current PIN', '1111');
  type('New PIN', '79a1');
  await press('Update');
  expect(backEnd.countRequestsTo('pin')).toBe(0);
  type('New PIN', '7913');
  await press('Update');
  await wait(1000);
  expect(screen.getByText('Not your PIN')).toBeTruthy();

  await press('Update');
  await run(() => navigateBack());
  await wait(1000);
  expect(store.getState().auth.accessToken).toBe('token');
  await run(() => store.dispatch(unauthenticated('Entra de nuevo')));
  await wait();
  expect(store.getState().auth.accessToken).toBeNull();
});

test.each([
  ['EmailEdit', 'profile', {Email: 'eva@correo.mx'}, 'Done'],
  ['UpdatePin', 'pin', {'Current PIN': '1111', 'New PIN': '7913'}, 'Update'],
] as const)(
  'a rejection that arrives after the user has left %s is shown in an alert',
  async (form, path, texts, button) => {
    await open(form);
    backEnd.responses[path] = {status: 400, body: {message: 'Not that one'}, delayMs: 1000};
    for (const [name, text] of Object.entries(texts)) {
      type(name, text);
    }
    await press(button);
    await run(() => navigateBack());
    await wait(1000);
    expect(readAlert()).toMatch('Not that one');
  },
);

test('a changed PIN replaces the stored hash and clears the form', async () => {
  const store = await open('UpdatePin');
  backEnd.responses.pin = {body: {pinHash: 'new hash'}};
  type('Current PIN', '2580');
  type('New PIN', '7913');
  await press('Update');
  expect(backEnd.requests.find(({path}) => path === 'pin')?.body).toEqual({
    oldPin: '2580',
    newPin: '7913',
  });
  expect(store.getState().auth.pinHash).toBe('new hash');
  expect(store.getState().updatePin).toMatchObject({oldPin: '', newPin: '', disabled: true});
  expect(getCurrentScreen()?.name).toBe('UpdatePin');
});

test('the account stays if the back end rejects the deletion', async () => {
  const store = await open('Security');
  await run(() => store.dispatch(gotBootstrapResponse({user: {uuid: 'ana'}})));
  backEnd.responses = {'v2/app/user/ana/delete': {status: 400, body: {message: 'Pay first'}}};
  await press('Delete account');
  fireEvent.click(screen.getByText('Delete'));
  await wait(1000);
  expect(readAlert()).toMatch('Pay first');
  expect(store.getState().auth.accessToken).toBe('token');
});

test('after a lost response, the stored hash is that of the new PIN if it was changed', async () => {
  const store = await open('UpdatePin');
  backEnd.responses = {pin: {status: 0}, 'v2/bootstrap': {body: {pinHash: 'new hash'}}};
  type('Current PIN', '2580');
  type('New PIN', '7913');
  await press('Update');
  await wait(1000);
  expect(screen.getByText(/trouble connecting/)).toBeTruthy();
  expect(store.getState().auth.pinHash).toBe('new hash');
});
