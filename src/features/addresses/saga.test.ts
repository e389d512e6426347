import type {AddressMX} from '#/api/types/address';
import {readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {deleteAddress, getAddresses, postAddress, setAddress, updateAddress} from './actions';

const home: AddressMX = {uuid: 'home', street: 'Jacarandas', buildingNumber: '1'};
const newAddress: AddressMX = {street: 'Calle Agaves', buildingNumber: '12', colony: 'Del Valle '};
/** The new address as the back end saves it: trimmed, and with its borough. */
const saved: AddressMX = {
  ...newAddress,
  street: 'Calle Agaves',
  delegation: 'Benito Juárez',
  uuid: 'new',
};

const makeListResponse = (...addresses: AddressMX[]) => ({
  body: {
    addresses: addresses.map(address => ({address, role: 'DELIVERY'})),
    hasShippedBefore: true,
  },
});
const lostResponse = {status: 500, body: {}};

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
  document.body.replaceChildren();
  appNavigator.open('AddressCompletion');
  backEnd.open();
  backEnd.responses['v2/bootstrap'] = {body: {}};
  backEnd.responses.addresses = makeListResponse(home);
});

afterEach(() => jest.useRealTimers());

const wait = (milliseconds = 50) => jest.advanceTimersByTimeAsync(milliseconds);
async function openList() {
  const store = createSignedInStore();
  store.dispatch(getAddresses());
  await wait();
  return store;
}

test('an address is saved once, even if the response is lost', async () => {
  const store = await openList();
  backEnd.responses.address = lostResponse;
  store.dispatch(postAddress(newAddress));
  await wait();
  expect(readAlert()).toMatch(/encountered an error/);
  expect(store.getState().address.isLoading).toBe(false);

  backEnd.responses.addresses = makeListResponse(home, saved);
  store.dispatch(getAddresses());
  await wait();
  // The user submits the form again, because it is still open.
  store.dispatch(postAddress(newAddress));
  await wait();
  expect(backEnd.countRequestsTo('address')).toBe(1);
  expect(store.getState().address.address).toEqual(saved);
});

test('an address submitted twice during a slow request is saved once', async () => {
  const store = await openList();
  backEnd.responses.address = {body: {address: saved}, delayMs: 5000};
  store.dispatch(postAddress(newAddress));
  appNavigator.goTo('AddressEntry');
  await wait();
  appNavigator.goTo('AddressCompletion');
  store.dispatch(postAddress(newAddress));
  await wait();
  expect(store.getState().address.isLoading).toBe(true);
  await wait(5000);
  expect(backEnd.countRequestsTo('address')).toBe(1);
  expect(store.getState().address).toMatchObject({address: saved, isLoading: false});
});

test('if the user leaves while an address is being saved, an alert shows the failure', async () => {
  const store = await openList();
  backEnd.responses.address = {status: 400, body: {message: 'Too far'}, delayMs: 5000};
  store.dispatch(postAddress(newAddress));
  await wait();
  expect(store.getState().address.isLoading).toBe(true);
  appNavigator.goTo('Addresses');
  await wait();
  expect(store.getState().address.isLoading).toBe(false);
  await wait(5000);
  expect(readAlert()).toMatch(/^Too far/);
});

test.each([
  ['deleted', deleteAddress('new'), []],
  ['changed', updateAddress({...saved, uuid: 'new', street: 'Nogal'}), ['Nogal']],
])(
  'an address that was %s is shown correctly, even if the response is lost',
  async (_, change, streets) => {
    backEnd.responses.addresses = makeListResponse(home, saved);
    const store = await openList();
    store.dispatch(setAddress(saved));
    backEnd.responses['address/new'] = lostResponse;
    store.dispatch(change);
    backEnd.responses.addresses = makeListResponse(
      home,
      ...streets.map(street => ({...saved, street})),
    );
    await wait();
    const {address, addresses, isLoading} = store.getState().address;
    expect(addresses?.map(entry => entry.address.street)).toEqual(['Jacarandas', ...streets]);
    expect(address?.street).toBe(streets[0]);
    expect(isLoading).toBe(false);
    expect(readAlert()).toBe('');
  },
);

test('an address submitted three times while the first request fails is saved once', async () => {
  const store = await openList();
  backEnd.responses.address = {...lostResponse, delayMs: 9000};
  for (const form of ['first', 'second', 'third']) {
    appNavigator.goTo(form);
    store.dispatch(postAddress(newAddress));
    await wait(1000);
  }
  backEnd.responses.address = {body: {address: saved}, delayMs: 1000};
  await wait(20_000);
  expect(backEnd.countRequestsTo('address')).toBe(2);
});

test('before an unconfirmed address is sent again, the app checks whether it was saved', async () => {
  const store = await openList();
  backEnd.responses.address = lostResponse;
  backEnd.responses.addresses = {status: 503, body: {}};
  store.dispatch(postAddress(newAddress));
  await wait();
  backEnd.responses.addresses = makeListResponse(home, saved);
  store.dispatch(postAddress(newAddress));
  await wait();
  expect(backEnd.countRequestsTo('address')).toBe(1);
  expect(store.getState().address.address).toEqual(saved);
});
