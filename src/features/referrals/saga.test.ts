import type {ReferralContactRecord} from '#/api/types/referrals';
import {logout} from '#/session/auth/actions';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {
  addReferral,
  getContacts,
  getDeviceContacts,
  type ReferralRecord,
  remindReferralAction,
} from './actions';

const ADDRESS_BOOK = 'sandbox/address-book';
const UPLOAD = 'referrals/contacts/v2';
const firstReadAction = getContacts({firstContactsFetch: true, nextRouteName: 'ReferralsV2'});
const refresh = getDeviceContacts({firstContactsFetch: false});

beforeEach(() => {
  jest.useFakeTimers();
  appNavigator.open('ContactPermissions');
  backEnd.open();
});

afterEach(() => jest.useRealTimers());

const makeAddressBookEntry = (givenName: string, familyName: string, ...numbers: string[]) => ({
  givenName,
  middleName: '',
  familyName,
  emailAddresses: [],
  phoneNumbers: numbers.map(number => ({number, label: 'mobile'})),
});

const makeProcessedContact = (title: string) =>
  ({title, phoneNumber: title}) as ReferralContactRecord;

test('the list of contacts opens before the back end has processed the address book', async () => {
  backEnd.responses[ADDRESS_BOOK] = {
    body: [
      makeAddressBookEntry('Óscar', 'Ruiz', '55 1111 1111', '55 2222 2222'),
      makeAddressBookEntry('Zoé', '', '(55) 1111-1111', 'none'),
      makeAddressBookEntry('PagerDuty', '', '55 3333 3333'),
      makeAddressBookEntry('Nora', 'Paz', '+52 55 1111 1111'),
      makeAddressBookEntry('', '', '55 4444 4444'),
    ],
  };
  backEnd.responses[UPLOAD] = {delayMs: 5000, body: [makeProcessedContact('Nora')]};
  const store = createSignedInStore();
  store.dispatch(firstReadAction);
  await wait(1000);
  const {contacts, isAwaitingNetworkRequest} = store.getState().referral;
  expect(appNavigator.screenName).toBe('ReferralsV2');
  expect(isAwaitingNetworkRequest).toBe(false);
  expect(contacts.map(({title, phoneNumber}) => [title, phoneNumber])).toEqual([
    ['', '55 4444 4444'],
    ['Nora Paz', '+52 55 1111 1111'],
    ['Óscar Ruiz', '55 1111 1111'],
    ['Óscar Ruiz', '55 2222 2222'],
  ]);
  await wait(5000);
  expect(store.getState().referral.contacts).toEqual([makeProcessedContact('Nora')]);
});

test('a large address book is sent in batches, and the list changes only if all of them succeed', async () => {
  const numbers = Array.from({length: 3501}, (_, index) => String(index));
  backEnd.responses[ADDRESS_BOOK] = {body: [makeAddressBookEntry('Eva', 'Luna', ...numbers)]};
  backEnd.responses[UPLOAD] = {delayMs: 1000, body: [makeProcessedContact('Eva')]};
  const store = createSignedInStore();
  store.dispatch(firstReadAction);
  await wait(500);
  backEnd.responses[UPLOAD] = {status: 400, body: {message: 'Out of order'}};
  await wait(1000);
  const uploads = backEnd.requests.filter(({path}) => path === UPLOAD).map(({body}) => body);
  expect(uploads).toEqual([
    {batch: 1, contacts: expect.objectContaining({length: 3500})},
    {
      batch: 2,
      contacts: [expect.objectContaining({phoneNumber: {number: '3500', label: 'mobile'}})],
    },
  ]);
  expect(store.getState().referral.contacts).toHaveLength(3501);
  expect(store.getState().referral.error).toBe('Out of order');
});

test('the address book is read again after five minutes, or immediately after a failure', async () => {
  const store = createSignedInStore();
  const readAfter = async (ms: number) => {
    await wait(ms);
    store.dispatch(refresh);
    await wait(1);
    return backEnd.countRequestsTo(ADDRESS_BOOK);
  };
  expect(await readAfter(0)).toBe(1);
  backEnd.responses[ADDRESS_BOOK] = {body: []};
  expect(await readAfter(0)).toBe(2);
  expect(await readAfter(299_000)).toBe(2);
  expect(await readAfter(1000)).toBe(3);
});

test('a reminder whose response was lost is not reported as sent if the friend can no longer be reminded', async () => {
  const store = createSignedInStore();
  store.dispatch(gotBootstrapResponse({userProfile: {hasReferrals: true}}));
  backEnd.responses['referrals/remind'] = {status: 500};
  backEnd.responses['user/referrals/info'] = {
    body: {rewardsStackingInfo: {sentInvitations: [{name: 'Eva', nextStep: 'COMPLETED'}]}},
  };
  const referredPhoneNumber = {number: '55 1234 5678', countryIso2: 'MX'};
  store.dispatch(remindReferralAction({referredPhoneNumber, name: 'Eva'}));
  await wait();
  const {error, remindedReferralName} = store.getState().referral;
  expect(error).not.toBe('');
  expect(remindedReferralName).toBeNull();
});

test('if the user leaves while the contacts are being read, the list does not open', async () => {
  backEnd.responses[ADDRESS_BOOK] = {
    delayMs: 1000,
    body: [makeAddressBookEntry('Eva', 'Luna', '1')],
  };
  const store = createSignedInStore();
  store.dispatch(firstReadAction);
  appNavigator.goTo('Account');
  await wait(2000);
  expect(appNavigator.screenName).toBe('Account');
  expect(store.getState().referral.contacts).toHaveLength(1);
});

describe('invitations', () => {
  const friend = {title: 'Eva', phoneNumber: '+52 (55) 1234 5678', country: 'MX'} as ReferralRecord;
  const openWindow = jest.spyOn(window, 'open');

  beforeEach(() => {
    openWindow.mockReset().mockReturnValue({} as Window);
    const body = {shouldTriggerWhatsappMessage: true, message: '¡Hola, Eva!'};
    backEnd.responses.referrals = {body, delayMs: 100};
  });

  test('two quick presses send one invitation', async () => {
    const store = createSignedInStore();
    store.dispatch(addReferral(friend));
    store.dispatch(addReferral(friend));
    await wait(150);
    expect(store.getState().referral.referrals).toEqual([friend]);
    expect(backEnd.requests.filter(({path}) => path === 'referrals')).toMatchObject([
      {body: {referredPhoneNumber: {number: friend.phoneNumber, countryIso2: 'MX'}}},
    ]);
    expect(openWindow.mock.calls.map(([address]) => address)).toEqual([
      'https://wa.me/525512345678?text=%C2%A1Hola%2C+Eva!',
    ]);
  });

  test('an invitation without a message opens an empty WhatsApp chat', async () => {
    backEnd.responses.referrals = {body: {shouldTriggerWhatsappMessage: true, message: null}};
    createSignedInStore().dispatch(addReferral(friend));
    await wait();
    expect(openWindow.mock.calls[0]?.[0]).toBe('https://wa.me/525512345678?text=');
  });
});

test('a logout while the address book is being read sends no contacts', async () => {
  backEnd.responses[ADDRESS_BOOK] = {delayMs: 5000, body: []};
  const store = createSignedInStore();
  store.dispatch(firstReadAction);
  await wait(1000);
  backEnd.requests = [];
  store.dispatch(logout());
  await wait(1000);
  expect(backEnd.requests.map(({method, path}) => `${method} ${path}`)).toEqual(['DELETE logout']);
});
